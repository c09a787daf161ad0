/*
 * Plays scenes with draggable cards on a LessonStage and checks what the places report, where each
 * card ends up, and how score and questions move on. Play builds a scene from names separated by
 * spaces, waits until cards may be dragged and hands back the part. A test then drags with the
 * stage and lets time pass with Run or Until. The parts derive from Hearing, which notes each
 * callback in Heard, so a course of events can be compared as a few strings. Where does the same
 * for a card's visibility and parent.
 */
using Kestova.Lessons;
using static Kestova.Lessons.Kit;

namespace Kestova.Tests.Lessons;

/// <summary>Cards that are dragged onto places: what counts, and what becomes of the card.</summary>
public class DragCardTests
{
    /// <summary>
    /// xUnit makes a new object of this class for each case, so no score, clock or card is carried
    /// from one case to the next.
    /// </summary>
    readonly LessonStage stage = new(new BuiltInContent([]));

    /// <summary>Writes down what its slots tell it.</summary>
    class Hearing<TItem, TSlot> : CardDragPart where TItem : CardItem, new() where TSlot : CardSlot, new()
    {
        /// <summary>
        /// In the order of the calls. Tests compare the whole list, so an extra call fails them as
        /// much as a missing one.
        /// </summary>
        public readonly List<string> Heard = [];

        /// <summary>
        /// The type arguments alone decide which classes cards and places get, so a subclass needs
        /// no code of its own for that.
        /// </summary>
        public override void UpdatePanel(Node[] cardList, Card[] cards, CardDragItemType dtype) => Equip<TItem, TSlot>(cardList, cards, dtype);

        /// <summary>
        /// The base call is an argument, so it has been made by the time the note is added. Its
        /// steps are handed on untouched, so the caller runs the same steps as without the notes.
        /// </summary>
        Steps Hear(string what, Steps steps)
        {
            Heard.Add(what);
            return steps;
        }

        public override Steps ClickedRight(Node t) => Hear($"right {t.Name}", base.ClickedRight(t));
        /// <summary>
        /// The dragged node comes first: "right cat in box" is the cat on the box. "right box" and
        /// "right cat" come from the overload with one node.
        /// </summary>
        public override Steps ClickedRight(Node dragt, Node dropt) => Hear($"right {dragt.Name} in {dropt.Name}", base.ClickedRight(dragt, dropt));
        public override Steps ClickedRight1(Node t) => Hear($"right1 {t.Name}", base.ClickedRight1(t));
        public override Steps ClickWrong(Node t) => Hear($"wrong {t.Name}", base.ClickWrong(t));
        public override Steps DragItem_Right(Node dragitem) => Hear($"placed {dragitem.Name}", base.DragItem_Right(dragitem));
    }

    sealed class Plain : Hearing<DragItem, DragSlot>;
    sealed class Moving : Hearing<MotionDragItem, MotionDragSlot>;
    /// <summary>
    /// Shares its item class with Plain, so a difference between the two comes from the place.
    /// </summary>
    sealed class Free : Hearing<DragItem, FreeDragSlot>;
    sealed class Choosy : Hearing<DragItemExtend, DragSlotExtend>;

    /// <summary>Two cards and two places, and three questions for the first pair unless told otherwise.</summary>
    T Play<T>(T part, string cards = "cat dog", string places = "box bed", string marks = "", params string[] answers) where T : CardDragPart
    {
        Node[] slots = [.. places.Split(' ').Select(name => Gap(name, 200, 200))];
        // Each place gets new marks, since a node has one parent. An empty string would split into
        // one empty name, and RemoveEmptyEntries keeps that from becoming a mark.
        foreach (var slot in slots)
            foreach (var mark in marks.Split(' ', StringSplitOptions.RemoveEmptyEntries)) slot.Add(Later(mark, new Node()));
        Card[] records = [.. cards.Split(' ').Select(name => new Card { _identifier = name })];
        // Each answer is "card,place". With three questions, one right card leaves the part
        // unfinished, so a test can still look at it.
        if (answers.Length == 0) answers = ["cat,box", "cat,box", "cat,box"];
        stage.Services.Stays = true;
        // The first half of each pair is what the question says. It stays empty because only the
        // answer matters here.
        stage.Player.mainPanelTrans!.Add(DragThem(part, records, slots, answers.Select(a => ("", a))));
        // A scene that doesn't get ready in time fails here, and not later as a drag that nobody
        // heard.
        Assert.True(stage.Until(() => part.canClick, 5));
        return part;
    }

    /// <summary>
    /// A place may bear a card's name, as "cat" does in some rows below, so the name alone isn't
    /// enough. Of several cards with one name, the first in the tree is taken.
    /// </summary>
    Node Card(string name) => stage.Player.mainPanelTrans!.Tree().First(n => n.Name == name && n.Get<CardItem>() is not null);

    string Where(string name) => Where(Card(name));

    /// <summary>
    /// A parent whose name starts with "home", such as "home of cat", counts as home; another is
    /// given by its name. "hidden in box" is thus a card that belongs to the box but can't be seen.
    /// The card must have a parent.
    /// </summary>
    static string Where(Node card) => $"{(card.Shown ? "shown" : "hidden")} {(card.Parent!.Name.StartsWith("home") ? "at home" : "in " + card.Parent.Name)}";

    [Fact]
    public void A_card_that_moves_within_its_own_slot_is_no_wrong_answer()
    {
        // The second question asks for the dog, so the cat let go over the box again would be a
        // wrong answer if it were judged once more.
        var part = Play(new Plain(), answers: ["cat,box", "dog,bed"]);
        var (card, box) = (part.dragItemList[0], part.slotItemList[0]);
        stage.Drag(card.Middle, box.Middle);
        Assert.True(stage.Until(() => part.questionNum == 1 && part.canClick));
        stage.Drag(card.Middle, box.Middle + new Vector2(30, 10));
        Assert.Equal(("right box", "shown in box"), (string.Join(", ", part.Heard), Where(card)));
    }

    [Fact]
    public void A_picture_without_a_name_is_still_on_its_card_after_a_drag()
    {
        var part = Play(new Plain());
        var look = part.dragItemList[0].Add(AsOne());
        stage.Drag(part.dragItemList[0].Middle, part.slotItemList[1].Middle);
        // The bed is wrong for "cat,box", so the card has been refused, and its child must have
        // stayed active through that.
        Assert.Equal(("wrong cat", true), (string.Join(", ", part.Heard), look.Active));
    }

    [Fact]
    public void Could_is_wrong_where_couldnt_lies_beside_it()
    {
        // A Plain place takes a card whose name is part of the answer, as "cat" is of "catdog".
        // "could" is part of "couldn't" too, but must be refused while a card "couldn't" is there.
        var part = Play(new Plain(), "could couldn't", answers: "couldn't,box");
        foreach (var card in part.dragItemList) stage.Drag(card.Middle, part.slotItemList[0].Middle);
        Assert.Equal(["wrong could", "right box"], part.Heard);
    }

    [Fact]
    public void In_a_free_order_two_quick_cards_are_two_right_answers()
    {
        var part = Play(new Free(), answers: ["cat,box", "dog,bed"]);
        stage.Drag(part.dragItemList[1].Middle, part.slotItemList[1].Middle);
        // Much less than the 1.6 seconds other tests leave for the next question, so the second
        // card comes while the first is fresh. The dog also answers the second question before the
        // first is answered.
        stage.Run(.3f);
        stage.Drag(part.dragItemList[0].Middle, part.slotItemList[0].Middle);
        Assert.Equal(("shown in box", "shown in bed"), (Where("cat"), Where("dog")));
        Assert.True(stage.Until(() => stage.Services.Advanced == 1, 5));
        // A right card brings 100, so both have counted.
        Assert.Equal(200, part._score);
    }

    /// <summary>
    /// The columns are the mode, the marks put into the place, what is heard, where the dragged
    /// card is, which other children of the place are active, and the place's name. With
    /// SlotItemShow the place has "right right1": one right card is hidden at home and only "right"
    /// lights up.
    /// </summary>
    [Theory]
    [InlineData(ITemDragDropMode.Disable, "", "right box", "shown in box")]
    [InlineData(ITemDragDropMode.DisableSecond, "", "wrong cat", "shown at home")]
    [InlineData(ITemDragDropMode.DisableSecond, "", "right cat in cat", "shown in cat", "", "cat")]
    [InlineData(ITemDragDropMode.Enable, "", "right box", "shown at home")]
    [InlineData(ITemDragDropMode.SizeRemainOneShow, "old", "placed cat, right box", "shown in box")]
    [InlineData(ITemDragDropMode.DropDisable, "", "right box", "hidden in box")]
    [InlineData(ITemDragDropMode.SlotItemShow, "right right1", "right box", "hidden at home", "right")]
    [InlineData(ITemDragDropMode.SlotItemShowAndReturn, "right", "right box", "shown at home", "right")]
    [InlineData(ITemDragDropMode.Return, "", "right box", "hidden at home", "cat")]
    [InlineData(ITemDragDropMode.SlotMultiItem, "dog cat", "right box", "hidden at home", "cat")]
    [InlineData(ITemDragDropMode.ReturntoOriginalPos, "", "right cat", "shown at home")]
    [InlineData(ITemDragDropMode.ReturnDragDropTrans, "", "right cat in box", "shown at home")]
    // A place with a mark of its own doesn't hold cards.
    [InlineData(ITemDragDropMode.Disable, "right", "", "hidden at home")]
    [InlineData(ITemDragDropMode.Return, "right", "", "hidden at home")]
    public void Each_mode_does_something_else_with_a_right_card(ITemDragDropMode mode, string marks, string heard, string where, string nowShown = "", string place = "box")
    {
        // The answer names the very place the card is dropped on, and still the mode can refuse
        // it: DisableSecond hears "wrong cat" on the box, but "right cat in cat" where card and
        // place share a name.
        var part = Play(new Plain { dragMode = mode }, places: place, marks: marks, answers: "cat," + place);
        var (card, slot) = (part.dragItemList[0], part.slotItemList[0]);
        stage.Drag(card.Middle, slot.Middle);
        Assert.Equal(heard, string.Join(", ", part.Heard));
        Assert.Equal(where, Where(card));
        // The dragged card is left out by reference and not by name, because in the Return and
        // SlotMultiItem rows another child called "cat" lights up in the place.
        Assert.Equal(nowShown, string.Join(' ', slot.Children.Where(c => c.Active && c != card).Select(c => c.Name)));
        Assert.Empty(stage.Complaints);
    }

    /// <summary>
    /// A space separates questions, so "cat,box dog,bed" is two of them, and "dog&gt;bed" drags the
    /// dog to the bed. Free takes the second answer first, but refuses a card when the answer names
    /// no place. Choosy reports the place if that was wrong ("wrong bed") and the card if the card
    /// was ("wrong dog").
    /// </summary>
    [Theory]
    // The answer may hold several names in one word; other kinds of places take it exactly.
    [InlineData("Plain", "catdog,boxbed", "cat>box", "right box")]
    [InlineData("Plain", "cat,box", "cat>bed", "wrong cat")]
    [InlineData("Moving", "cat,box", "cat>box", "right box")]
    [InlineData("Moving", "cats,box", "cat>box", "wrong cat")]
    [InlineData("Free", "cat,box dog,bed", "dog>bed", "right bed")]
    [InlineData("Free", "cat,box dog,bed", "dog>box", "wrong dog")]
    [InlineData("Free", "cat", "cat>box", "wrong cat")]
    [InlineData("Choosy", "cat,box", "cat>box", "right box")]
    [InlineData("Choosy", "cat,box", "cat>bed", "wrong bed")]
    [InlineData("Choosy", "cat,box", "dog>box", "wrong dog")]
    public void Each_kind_of_place_judges_in_its_own_way(string kind, string answers, string drag, string heard)
    {
        var ways = drag.Split('>');
        // Heard belongs to the generic class, and its closed types share no base that has it. This
        // function turns each of them into a plain list, so the switch has one result type.
        List<string> Try<TItem, TSlot>(Hearing<TItem, TSlot> part) where TItem : CardItem, new() where TSlot : CardSlot, new()
        {
            Play(part, answers: answers.Split(' '));
            stage.Drag(Card(ways[0]).Middle, stage[ways[1]].Middle);
            return part.Heard;
        }

        Assert.Equal([heard], kind switch { "Plain" => Try(new Plain()), "Moving" => Try(new Moving()), "Free" => Try(new Free()), _ => Try(new Choosy()) });
    }

    [Fact]
    public void A_question_is_answered_once()
    {
        var part = Play(new Plain(), "cat cat cat", answers: ["cat,box", "cat,box", "cat,bed"]);
        var cats = part.dragItemList;
        stage.Drag(cats[0].Middle, stage["box"].Middle);
        // The second question would take this card as well. It goes home because the first is
        // already answered and the second not yet asked.
        stage.Drag(cats[1].Middle, stage["box"].Middle);
        Assert.Equal("home of cat", cats[1].Parent!.Name);
        stage.Run(1.6f);
        Assert.Equal((1, 1), (part.Heard.Count, part.questionNum));
        stage.Drag(cats[1].Middle, stage["box"].Middle);
        stage.Run(1.6f);
        // The third question is "cat,bed", so the place now looked for must be the bed.
        Assert.Equal((2, "bed"), (part.questionNum, part.dropname));
    }

    /// <summary>Goes on after every second card.</summary>
    sealed class InPairs : Hearing<DragItem, DragSlot>
    {
        /// <summary>
        /// After the first right card Heard holds one entry and the question stays; after the
        /// second it holds two and the base class moves on. Wrong cards are noted in Heard too and
        /// would shift this count.
        /// </summary>
        public override void NextQuestion()
        {
            if (Heard.Count % 2 == 0) base.NextQuestion();
        }
    }

    [Fact]
    public void A_script_may_stay_with_its_question_for_another_card()
    {
        var part = Play(new InPairs(), "cat cat");
        for (var i = 0; i < 2; i++)
        {
            Assert.Equal(0, part.questionNum);
            stage.Drag(part.dragItemList[i].Middle, stage["box"].Middle);
            stage.Run(1.6f);
        }
        Assert.Equal((1, 200), (part.questionNum, part._score));
    }

    [Fact]
    public void A_place_marks_two_cards_and_swallows_more()
    {
        var part = Play(new Plain { dragMode = ITemDragDropMode.SlotItemShow }, "cat cat cat", marks: "right right1");
        foreach (var card in part.dragItemList)
        {
            stage.Drag(card.Middle, stage["box"].Middle);
            stage.Run(1.6f);
        }
        // Three right cards meet two marks. The first two end in ClickedRight and ClickedRight1,
        // while the third reaches no callback, not even the one for wrong cards.
        Assert.Equal(["right box", "right1 box"], part.Heard);
    }

    [Fact]
    public void One_card_replaces_the_other_but_never_itself()
    {
        // The second drag moves the cat from the box to a spot 30 off its middle, which answers
        // the second question. The cat must not be cleared away as the old card then, but the dog
        // must replace it. The fourth question is left open, so the part isn't finished when the
        // box is examined.
        var part = Play(new Plain { dragMode = ITemDragDropMode.SizeRemainOneShow }, answers: ["cat,box", "cat,box", "dog,box", "dog,bed"]);
        foreach (var name in new[] { "cat", "cat", "dog" })
        {
            stage.Drag(Card(name).Middle, stage["box"].Middle + new Vector2(0, 30));
            Assert.Equal("shown in box", Where(name));
            stage.Run(1.6f);
        }
        Assert.True(part.dragItemList[0].Destroyed);
        Assert.Equal("dog", Assert.Single(stage["box"].Children).Name);
    }

    [Fact]
    public void A_fresh_card_lies_at_home_and_can_be_dragged_again()
    {
        var part = Play(new Plain { dragMode = ITemDragDropMode.Enable }, "cat");
        // Drags start from the home's middle and not from a known card, so they take whichever one
        // lies there now.
        var home = stage["home of cat"];
        for (var i = 0; i < 2; i++)
        {
            stage.Drag(home.Middle, stage["box"].Middle);
            stage.Run(1.6f);
        }
        // Let go over no place, this card is not judged. Each of the two right drops added a child
        // to the one at the start, which makes three, and this drag must add none.
        stage.Drag(home.Middle, home.Middle + new Vector2(300, 0));
        Assert.Equal((2, 3), (part.Heard.Count, home.Children.Count));
        Assert.All(home.Children, card => Assert.Equal(home.Middle, card.Middle));
    }

    [Fact]
    public void A_card_that_vanished_on_its_way_is_whole_when_it_comes_back()
    {
        Play(new Moving { dragMode = ITemDragDropMode.SlotMultiItem });
        var card = Card("cat");
        // One child starts active and the other inactive. Both must be so again once the card is
        // shown, and it must be touchable and back in its parent's middle.
        card.Add(Named("image", new Node()));
        card.Add(Later("motion", new Node()));
        stage.Drag(card.Middle, stage["box"].Middle);
        Assert.False(card.Shown);
        card.Show();
        Assert.Equal((true, true, false, card.Parent!.Middle), (card.Touchable, card["image"].Active, card["motion"].Active, card.Middle));
    }

    [Fact]
    public void A_card_stays_under_its_finger_and_obeys_no_other()
    {
        var part = Play(new Moving());
        // At half zoom, 90 on the stage is 180 in the part's own units, so mixing up the two would
        // put the card beside the finger.
        part.Node.Zoom = .5f;
        var card = Card("cat");
        var at = card.Middle;
        stage.World.PointerDown(at);
        // Pointer 1 is a second finger on the same card. Its move must not shift the card, and its
        // release over the box must not drop it.
        stage.World.PointerDown(at, 1);
        stage.World.PointerMove(at + new Vector2(90, 60));
        stage.World.PointerMove(at + new Vector2(-50, 0), 1);
        Assert.Equal(at + new Vector2(90, 60), card.Middle);
        stage.World.PointerUp(stage["box"].Middle, 1);
        Assert.Empty(part.Heard);
        stage.World.PointerUp(stage["box"].Middle);
        Assert.Equal("shown in box", Where("cat"));
    }

    [Fact]
    public void Strange_things_that_are_dropped_are_ignored()
    {
        var part = Play(new Plain());
        // Neither node came through the part's list of cards: one carries an Item, the other a
        // DragItem that the part hasn't equipped.
        part.Node.Add(new Node("thing") { Position = new(-800, 0), With = { new Shape(), new Item() } });
        part.Node.Add(new Node("bare") { Position = new(-800, 200), With = { new Shape(), new DragItem() } });
        foreach (var name in new[] { "thing", "bare" }) stage.Drag(name, "box");
        Assert.Empty(part.Heard);
        Assert.Empty(stage.Complaints);
    }

    [Fact]
    public void The_wrong_answer_that_ends_a_question_leaves_the_next_one_alone()
    {
        var part = Play(new Plain { wrongMaxCount = 1 });
        part.problems[1] = Ask("Where is the cat?", "cat,bed", "No, that is the dog.");
        // One wrong card ends the question here, and the second drop follows at once. If that
        // counted against the next question, questionNum would be 2 or the subtitle would no
        // longer be the question.
        for (var i = 0; i < 2; i++) stage.Drag(Card("dog").Middle, stage["box"].Middle);
        stage.Run(.7f);
        Assert.Equal((1, "Where is the cat?", true), (part.questionNum, stage.Subtitle, part.canClick));
    }

    [Fact]
    public void A_pointer_shows_the_first_question()
    {
        var part = new Plain();
        var scene = WithDragTutorial(DragThem(part, [new() { _identifier = "cat" }], [Gap("box", 200, 200)], ("Now you.", "cat,box")), "Look!", "cat,box");
        part.problems[0]._questionAudio = null;
        stage.Player.mainPanelTrans!.Add(scene);
        var card = part.firstObj!;
        // One second, the line, two seconds; then the pointer takes one to reach the card.
        stage.Run(3.9f);
        // The waits add up to 4 seconds, with nothing for the line itself, so there is no clone at
        // 3.9 and there is one at 4.1.
        Assert.Null(part.clone_fObj);
        stage.Run(.2f);
        // The real card is hidden while its clone, which carries the pointer, travels to the box.
        // When the clone is destroyed, the card must be back before the child's turn begins.
        Assert.Equal((false, true), (card.Shown, part.cursorObj!.Parent == part.clone_fObj));
        stage.Run(2);
        Assert.Equal(stage["box"].Middle, part.clone_fObj!.Middle);
        Assert.Equal("Look!", stage.Subtitle);
        stage.Run(1.1f);
        Assert.Equal((true, true, "Now you."), (card.Shown, part.clone_fObj.Destroyed, stage.Subtitle));
    }

    [Fact]
    public void A_word_may_be_dropped_on_its_picture()
    {
        stage.Services.Stays = true;
        var scene = stage.Player.mainPanelTrans!.Add(NameThem([new("cat", "🐱", "", ""), new("dog", "🐶", "", "")]));
        Assert.True(stage.Until(() => scene.Get<CardDragPart>()!.canClick, 5));
        // The drop is aimed at the emoji's own node, and "picture 1" has to light its "right" mark
        // for it.
        stage.Drag(Card("cat").Middle, scene.Tree().First(n => n.Name == "🐱").Middle);
        Assert.True(stage["picture 1"]["right"].Active);
    }
}
