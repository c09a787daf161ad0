/*
 * Builds a lesson on the morning routine as eight views, V1 to V8, each made anew as a Node when
 * its method is called. V1, V2, V3, V4 and V6 only describe pages and lines and pass them to a
 * helper such as Story or Song. V5, V7 and V8 also make a part, C4_L09_V5, C4_L09_V7 or C4_L09_V8,
 * and fill its lists before the scene is returned. V7 and V8 share steps, whose names serve as
 * keys for their answers, and redShirt keeps one red for V2.
 */
namespace Kestova.Camps;

/// <summary>Pip is half asleep: she brushes her hair with the toothbrush and combs her teeth.</summary>
public sealed class C4_L09 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Good morning, Pip!", "🪥");

    public override Place[] Places => [Place.Bedroom, Place.Bedroom, Place.Kitchen, Place.Bedroom, Place.Bathroom, Place.Hills, Place.Room, Place.SchoolYard];

    public override string[] Hosts => ["pip", "pip", "fox", "mum", "pip", "mei", "fox", "pip"];

    /// <summary>
    /// The names are keys as well as words: V7 and V8 give their answers by them, so "make the bed"
    /// must be spelt the same there. The order counts too, because V7 pairs its list of spoken
    /// corrections with the cards by position.
    /// </summary>
    static readonly (string Name, Sprite Picture)[] steps =
        [("get up", "⏰"), ("get dressed", "👕"), ("make the bed", "🛏️"), ("put on my shoes", "👟"), ("pack my bag", "🎒"), ("go to school", "🏫")];

    // Whoever sleeps on it lies at -165.
    static Node[] Bed(float x) => [Flat("head", x - 340, -190, 46, 330, "#A9704A", 20), Flat("pillow", x - 225, -170, 170, 80, Color.White, 36), Flat("mattress", x, -250, 660, 100, "#8FC7FF", 36)];

    /// <summary>
    /// Two lines share one page here, so the late changes are timed on that page and not by line:
    /// Fox walks in at 2 and points only at 3.8. In bed, Pip's height of -165 goes with Bed's own
    /// numbers. The mattress is 100 high around -250, so its top is at -200, and she lies a little
    /// above it.
    /// </summary>
    public Node V1() => Story(
        ([("mum", "Good morning, Pip! It's seven o'clock. Get up!"), ("pip", "I'm not Pip. I'm a pillow.")],
            Page(Place.Bedroom, [.. Bed(20), Friend("pip", 20, Pose.Sleep, 1.1f, -165), Big("⏰", 560, -190, 250).Turns(14, .4f, .2f).Turns(-14, .7f, .2f).Turns(0, 1, .2f).Sounds("tune@bell:C6:0.15 G5:0.15 C6:0.15 G5:0.15", .3f), Friend("mum", -1200).Walks(-640).Does(Pose.Wave, 1.5f)])),
        ([("pip", "I brush my hair … Why is it so wet?"), ("fox", "Pip! That's your toothbrush!")],
            Page(Place.Bathroom, Big("🪞", 0, 130, 430), Friend("pip", -330, size: 1.15f, holds: "🪥"), Big("🫧", -300, 300, 130).Comes(1.6f), Friend("fox", 1200).Walks(500, 2).Does(Pose.Point, 3.8f))),
        ([("pip", "And now I comb my teeth."), ("fox", "Ha, ha, ha! You comb your hair, Pip, not your teeth!")],
            Page(Place.Bathroom, Friend("pip", -330, size: 1.15f, holds: "🪮"), Friend("fox", 420, Pose.Cheer, 1.1f), Big("😂", 760, 230, 190).Comes(2.4f))),
        ([("pip", "I get dressed, and I put on my shoes."), ("fox", "Pip, your shoes are on your hands!")],
            Page(Place.Bedroom, Big("👕", 0, 190, 260).Leaves(1.6f), Friend("pip", -300, size: 1.15f).Gets("👟", 2), Friend("fox", 480, Pose.Think).Does(Pose.Point, 3.8f))),
        ([("pip", "I make my bed, I pack my bag, and I go to school!"), ("mum", "Pip! Stop! That's not your bag. That's the cat!")],
            Page(Place.Bedroom, Big("🛏️", -500, -120, 460), Friend("pip", -240, holds: "🐱").Walks(430, 2.2f).Does(Pose.Think, 5.4f), Friend("mum", 1250).Walks(790, 3.6f))),
        ([("fox", "Are you awake now, Pip?"), ("pip", "Yes! Good morning, Fox! Let's go to school!")],
            Page(Place.SchoolYard, Friend("pip", -950, holds: "🎒").Walks(-150).Does(Pose.Cheer, 3), Friend("fox", -1250).Walks(-500), Friend("owl", 640, Pose.Wave), Big("☀️", -700, 330, 210))));

    /// <summary>
    /// The same red stands once more in V2, in Dressed("#FF5D5D"). Change both together, or the
    /// shirt on the card and the one Pip wears no longer match.
    /// </summary>
    const string redShirt = "t-shirt #FF5D5D";

    // What Pip does, with what she needs for it.
    static Node Morning(Place place, Sprite thing, string words, params IPiece[] doing) => Page(place,
        [Panel("card", 470, 170, 600, 520, Color.White, new Springy(), Pic(thing, 0, 60, 330), Text(words, 76, 0, -185, 560, weight: 800)).Comes(1.2f), .. doing]);

    /// <summary>
    /// Each page is a card from Morning plus what Pip does beside it. When she packs, a thing is
    /// taken away just after it has reached the bag: the book sets out at 1.3, needs 0.7, arrives
    /// at 2.0 and leaves at 2.1. The pencil arrives at 2.9 and leaves at 3, the apple arrives at
    /// 3.7 and leaves at 3.8. Whoever changes a start or a length must move the Leaves too, or the
    /// thing vanishes in the air or stays lying on the bag.
    /// </summary>
    public Node V2() => Story(
        ("Ring, ring! I get up at seven.", Morning(Place.Bedroom, "⏰", "get up", [.. Bed(-430), Friend("pip", -430, Pose.Sleep, 1.1f, -165).Moves(-430, -245, 1.2f, .3f).Does(Pose.Cheer, 1.3f)])),
        ("I get dressed. Today I wear my red T-shirt.", Morning(Place.Bedroom, redShirt, "get dressed", Friend("pip", -480, Pose.Stand, 1.15f).Dressed("#FF5D5D").Gets(redShirt, .4f).Does(Pose.Cheer, 2.8f))),
        ("I make my bed. Good night, pillow!", Morning(Place.Bedroom, "🛏️", "make the bed", Big("🛏️", -330, -110, 470).Turns(8, .4f, .3f).Turns(0, .9f, .3f), Friend("pip", -790, Pose.Point))),
        ("I put on my shoes. One, two!", Morning(Place.Room, "👟", "put on my shoes", Friend("pip", -560, Pose.Sit, 1.15f), Big("👟", -330, -250, 190).Comes(1.6f), Big("👟", -130, -250, 190).Comes(2.2f))),
        ("I pack my bag: a book, a pencil and an apple.", Morning(Place.Room, "🎒", "pack my bag", Friend("pip", -770, Pose.Point), Big("📕", -420, 330, 150).Moves(-330, -110, 1.3f, .7f).Leaves(2.1f), Big("✏️", -280, 360, 140).Moves(-330, -110, 2.2f, .7f).Leaves(3), Big("🍎", -170, 330, 140).Moves(-330, -110, 3, .7f).Leaves(3.8f), Big("🎒", -330, -190, 330))),
        ("And then I go to school.", Morning(Place.Street, "🏫", "go to school", Friend("pip", -1150, holds: "🎒").Walks(-180))));

    public Node V3() => Dialogue(
        ("fox", "Pip, what do you do in the morning?", "☀️"), ("pip", "I get up at seven and get dressed.", "👕"),
        ("fox", "Do you make your bed?", "🛏️"), ("pip", "Yes, I do. And what do you do?", "❓"),
        ("fox", "I get up and eat. Then I eat again.", "🥞"), ("pip", "Do you brush your teeth, too?", "🪥"),
        ("fox", "Yes! They have a lot to do.", "😁"), ("pip", "Fox, you are still in your pyjamas!", "🙈"));

    public Node V4() => FindThem(
    [
        new("clock", "⏰", "", "Ring, ring! Pip gets up. What rings?"), new("T-shirt", "👕", "", "Pip gets dressed. What does she put on?"), new("bed", "🛏️", "", "Pip makes it every morning. Find it!"),
        new("shoes", "👟", "", "They are for her feet. Where are they?"), new("toothbrush", "🪥", "", "Pip's teeth are not clean. What does she need?"), new("bag", "🎒", "", "Her books are in it. Where is it?"),
    ], Place.Bedroom);

    // Each thing has one place where it belongs, and Pip has tried the others.
    public Node V5()
    {
        (string Name, Sprite Thing, Sprite Place, string Line)[] belong =
        [
            ("shoe", "👟", "🦶🏻", "Here is a foot. What do I put on it?"), ("toothbrush", "🪥", "😁", "These teeth are not clean. What do I need?"), ("comb", "🪮", "👩🏻‍🦱", "What a lot of hair! What do I need now?"),
            ("spoon", "🥄", "🥣", "I'm hungry! What do I eat my breakfast with?"), ("book", "📕", "🎒", "And what goes into my schoolbag?"),
        ];
        // Counts on from i1, so row 0 of belong gets i1, row 1 the next value, and so on. It needs
        // enum values that follow each other without a gap, at least as many as there are rows.
        static Item.ItemType Type(int i) => Item.ItemType.i1 + i;
        // Card, accepted type and slot are tied together by the index in belong alone. Type(i) on
        // the card here must be the same Type(i) that the slot and answerTypeList get below.
        Item[] cards = [.. belong.Select((b, i) => DragCard(b.Name, 200, 200, b.Thing).Add(new Item { itemType = Type(i) }))];
        // C4_L09_V5 remembers the places of itemTranforms when NQ first runs, and after a question
        // gives home i the place (i * 2 + answerNum * 3) % 5. With answerNum 1 the homes 0 to 4
        // take the places 3, 0, 2, 4 and 1, so no two meet. That works because the count is odd:
        // with six things, homes 0 and 3 would land on one place.
        var part = new C4_L09_V5
        {
            introSectionCount = 2, isGlad = true, cards = cards,
            answerTypeList = [.. belong.Select((_, i) => Type(i))],
            itemTranforms = [.. cards.Select(c => Home(c.Node))],
            slotobjs = [.. belong.Select((b, i) => Later(Panel($"place {b.Name}", 0, 160, 900, 420, Color.White, Pic(b.Place, -210, 0, 350), Gap("gap", 240, 240).At(240, 0).Add(new Slot { acceptedItemType = Type(i) }).Node)))],
        };
        // Eight lines, told in the order of the scene: three for the pages made by Tried, then one
        // for each row of belong. A new page or row needs its line at the same position, or the
        // words after it slip by one.
        Tell(part, ["Is this a hat? No! A shoe goes on my foot.", "Is this a comb? No! The toothbrush is for my teeth.", "And this is my comb. It's for my hair!", .. belong.Select(b => b.Line)]);
        // The wrong place is shown first. At 2.2 the question mark goes and the thing sets out for
        // (toX, toY). It needs 0.8, so it arrives at 3, just when Pip cheers and the tick comes.
        Node Tried(Sprite thing, float x, float y, float toX, float toY) => Page(Place.Bathroom, Friend("pip", -60, Pose.Think, 1.4f).Does(Pose.Cheer, 3), Big(thing, x, y, 210).Moves(toX, toY, 2.2f, .8f), Big("❓", 480, 230, 260).Leaves(2.2f), Big("✅", 480, 230, 220).Comes(3));
        // The three Tried pages stand in the order of the first three lines above. The practice
        // comes after them in one Later group, where each question has its own panel, again behind
        // Later, while the homes of the cards are shared by the five questions.
        return On(Place.Bathroom, Scene(part, Tried("👟", -60, 330, 120, -290), Tried("🪥", 150, 290, 90, 70), Tried("🪮", 130, 40, 70, 300),
            Later(Group("excercise", 0, 0, 1800, 800, [.. part.slotobjs, Group("homes", 0, -215, 1800, 200, [new Row { Spacing = new(60, 0) }, .. part.itemTranforms])]))));
    }

    /// <summary>
    /// In the last verse the three friends walk the same way of 620, from -620 to 0, from -280 to
    /// 340 and from 60 to 680. So they stay 340 apart and nobody runs into another.
    /// </summary>
    public Node V6() => Song("mei", "schoolbell",
        ("Get up, get up, the sun is here!", Page(Place.Hills, Figure("☀️", 0, 220, 330), Friend("mei", -560, Pose.Cheer), Friend("pip", 520, Pose.Sit).Does(Pose.Cheer, 1.5f))),
        ("Get dressed, my friend, the day is near!", Page(Place.Bedroom, Friend("pip", 0, Pose.Cheer, 1.1f), Figure("👕", -480, 40, 340), Figure("🧦", 480, 40, 320))),
        ("Put on your shoes and pack your bag,", Page(Place.Room, Figure("👟", -330, 130, 360), Figure("🎒", 330, 130, 360), Friend("fox", 0, Pose.Cheer))),
        ("Then off to school, zig, zig, zag!", Page(Place.SchoolYard, new Confetti(), Friend("pip", -620, Pose.Cheer).Walks(0, .6f), Friend("fox", -280, Pose.Cheer).Walks(340, .6f), Friend("mei", 60, Pose.Cheer).Walks(680, .6f))));

    public Node V7()
    {
        var part = new C4_L09_V7();
        // Each answer has to be a name from steps. The part is handed over without cards, so its
        // cards can be read only after this call.
        var scene = FindSeveral(part, steps,
            ("Ring, ring! It's seven o'clock. What do you do?", "get up"), ("You are still in your pyjamas! What do you do now?", "get dressed"), ("Your blanket is on the floor. What do you do?", "make the bed"),
            ("Your feet are cold, and you want to go out!", "put on my shoes"), ("Your books are on the table, but you need them at school.", "pack my bag"), ("You are ready! Where do you go now?", "go to school"));
        // One correction for each step, in the order of steps. Zip stops at the shorter list: a
        // seventh step without a line here would keep _wrongaudio null, and C4_L09_V7 would then
        // show only the sign, without telling the card's words or asking again.
        string[] says = ["Get up!", "Get dressed!", "Make your bed!", "Put on your shoes!", "Pack your bag!", "Go to school!"];
        foreach (var (card, line) in part.cards.Zip(says)) (card._wrongdescription, card._wrongaudio) = (line, Spoken(line));
        return scene;
    }

    public Node V8()
    {
        var part = new C4_L09_V8();
        // Makes one row and adds its cards to what the part has already. Both lists grow by the
        // same number in the same order, so cardTransList[i] stays the node of cards[i]: the steps
        // take 0 to 5, and the things of the second call 6 to 11.
        Node Cards(params IReadOnlyList<(string Name, Sprite Picture)> things)
        {
            var row = CardRow(things.Count);
            // The node gets the same name as its card's _identifier below, taken from the same
            // position in things.
            foreach (var (card, thing) in row.Children.Zip(things)) card.Name = thing.Name;
            part.cardTransList = [.. part.cardTransList, .. row.Children];
            part.cards = [.. part.cards, .. things.Select(t => new Card { _identifier = t.Name, _sprite = t.Picture })];
            return row;
        }
        part.obj_1 = Cards(steps);
        // Waits behind Later, because C4_L09_V8 lets the two rows take turns when it tells a
        // question: obj_1 up to questionNum 4, obj_2 from 5 on.
        part.obj_2 = Later(Cards(("toothbrush", "🪥"), ("comb", "🪮"), ("shoe", "👟"), ("pillow", "pillow #8FC7FF"), ("bag", "🎒"), ("clock", "⏰")));
        // The first five answers must be in steps and the next five in the second row, as the rows
        // change at questionNum 5. One more question about the morning would push "What is for
        // your teeth?" to index 6 and leave the new one at index 5 facing the wrong cards.
        part.problems =
        [
            Ask("What do we do when the clock rings?", "get up"), Ask("I put on a T-shirt and trousers. What do I do?", "get dressed"), Ask("Books, pencils and an apple! What does Pip do?", "pack my bag"),
            Ask("Good night, pillow! What does Pip do in the morning?", "make the bed"), Ask("We see our teacher and our friends. Where do we go?", "go to school"),
            Ask("What is for your teeth?", "toothbrush"), Ask("What is for your hair?", "comb"), Ask("Pip had it on her hand! Where does her foot go?", "shoe"), Ask("Where do we put our school things?", "bag"), Ask("What says: It's seven o'clock, get up?", "clock"),
        ];
        return Closing(Scene(part, new Backdrop(Place.SchoolYard), Board(6), part.obj_1, part.obj_2, Host()));
    }
}
