/*
 * Plays quizzes built in code and checks how answers are laid out, what happens after right and
 * wrong ones, and how backdrops suit their scenes. Play starts a stage of its own for each quiz,
 * Quiz finds the part now running, and Answer waits until that part takes clicks before it taps a
 * card. Tests of backdrops build a page of House and look at its components without playing it.
 * Only the word list and the registered component types are shared.
 */
using Kestova.Lessons;
using static Kestova.Engine.Make;
using static Kestova.Lessons.Kit;

namespace Kestova.Tests.Lessons;

/// <summary>Places for answers, and what grows with them.</summary>
public class WorldTests
{
    /// <summary>
    /// Runs once, before the first test, so the component types are known by the time a scene is
    /// built.
    /// </summary>
    static WorldTests() => ComponentTypes.Register(typeof(Part).Assembly);

    /// <summary>
    /// Goes through the pictures by rune, because most of these emoji take two chars and would be
    /// torn apart by char. The words are "thing 0" to "thing 9".
    /// </summary>
    static readonly Word[] words = [.. "🍎🐱🚗⚽🎂🐑📗🌙👒🦆".EnumerateRunes().Select((picture, i) => new Word($"thing {i}", $"{picture}", $"This is thing {i}.", $"Where is thing {i}?"))];

    /// <summary>
    /// The two seconds let the quiz get going, but a card may not take clicks yet, so tests tap
    /// through Answer.
    /// </summary>
    static LessonStage Play(Func<Node> build)
    {
        var stage = new LessonStage(new BuiltInContent(new() { ["quiz"] = build }));
        stage.Services.Stays = true;
        stage.Play("quiz");
        stage.Run(2);
        return stage;
    }

    static CardQuizPart Quiz(LessonStage stage) => (CardQuizPart)stage.Player.CurrentPart!;

    /// <summary>
    /// Taps the first visible card whose match with the current answer equals isRight. With false,
    /// that is the first visible wrong card.
    /// </summary>
    static void Answer(LessonStage stage, bool isRight = true)
    {
        var quiz = Quiz(stage);
        Assert.True(stage.Until(() => quiz.canClick, 8));
        stage.Tap(quiz.cardTransList.First(c => c.Shown && c.Get<CardIdentifier>()!._identifier == quiz.problems[quiz.questionNum]._answer == isRight));
    }

    /// <summary>
    /// Read from the enum, so a new staging is tested without being listed here.
    /// </summary>
    public static TheoryData<Staging> All => [.. Enum.GetValues<Staging>()];

    [Theory]
    [MemberData(nameof(All))]
    public void Any_number_of_answers_has_room_and_can_be_touched(Staging staging)
    {
        for (var count = 2; count <= words.Length; count++)
        {
            var stage = Play(() => AllAtOnce(words[..count], staging));
            var cards = Quiz(stage).cardTransList;
            Assert.Equal(count, cards.Length);
            foreach (var card in cards)
            {
                var (low, high) = (card.Middle - card.Extent / 2, card.Middle + card.Extent / 2);
                // Beside the friend who asks, and between the counter and the subtitle.
                Assert.True(low.X > 440 && high.X < 1900 && low.Y > 170 && high.Y < 965, $"{count} in {staging}: {card.Name} reaches from {low} to {high}");
                // Two cards clash only if they are too near both sideways and upright. Sideways
                // they may overlap by 1 unit, upright by a fifth: cards 100 high may stand 80
                // apart.
                Assert.DoesNotContain(cards, other => other != card && MathF.Abs(other.Middle.X - card.Middle.X) < (other.Width + card.Width) / 2 - 1 && MathF.Abs(other.Middle.Y - card.Middle.Y) < (other.Height + card.Height) * .4f);
            }
            Answer(stage);
            stage.Run(3);
            Assert.Equal(1, Quiz(stage).questionNum);
        }
    }

    /// <summary>
    /// Shows one card for each word at once. The word's text is both the card's identifier and the
    /// answer of its question, and Answer relies on the two being equal.
    /// </summary>
    static Node AllAtOnce(Word[] words, Staging at)
    {
        var answers = StageFor(words, at);
        var part = new CardQuizPart
        {
            cards = [.. words.Select(w => new Card { _identifier = w.Text, _sprite = w.Picture })],
            cardTransList = answers.Cards,
            problems = [.. words.Select(w => Ask(w.Question, w.Text))],
        };
        return On(Place.Park, Scene(part, [answers.Scenery, Host(), .. answers.Cards]));
    }

    [Fact]
    public void Of_many_cards_four_are_seen_with_each_question_and_the_right_one_is_among_them()
    {
        var stage = Play(() => TapTheCard(words));
        var places = new HashSet<Vector2>();
        for (var question = 0; question < 4; question++)
        {
            Node[] seen = [.. Quiz(stage).cardTransList.Where(card => card.Shown)];
            Assert.Equal(4, seen.DistinctBy(card => card.Position).Count());
            // Single also fails if the right card is shown twice. The places are gathered to show
            // that it doesn't stand in the same spot for all four questions.
            places.Add(Assert.Single(seen, card => card.Get<CardIdentifier>()!._identifier == Quiz(stage).problems[question]._answer).Position);
            Answer(stage);
            Assert.True(stage.Until(() => Quiz(stage).questionNum == question + 1, 8));
            stage.Run(.5f);
        }
        Assert.True(places.Count > 1);
    }

    [Fact]
    public void What_is_found_acts_for_a_moment_and_is_itself_again()
    {
        var stage = Play(() => TapTheCard(words[..4], at: Staging.Gallery));
        // Looks at the pictures below the cards each time it is called, so it tells what acts at
        // that moment.
        bool Acts() => Quiz(stage).cardTransList.Any(card => card.AllBelow<Picture>().Any(p => p.Acts is not null));
        Answer(stage, isRight: false);
        stage.Run(.4f);
        Assert.False(Acts());
        // Lets the wrong answer pass completely, so that the acting seen below belongs to the
        // right one.
        stage.Run(3);
        Answer(stage);
        stage.Run(.4f);
        Assert.True(Acts());
        stage.Run(2);
        Assert.False(Acts());
    }

    [Fact]
    public void Neighbouring_lessons_close_in_another_place_and_let_other_things_grow()
    {
        foreach (var place in Enum.GetValues<Place>())
            for (var n = 0; n < 12 * 24 - 1; n++)
            {
                // Counts 24 lessons to a camp, so n = 23 is lesson 24 of camp 1 and its neighbour
                // is lesson 1 of camp 2. The loop stops one short of 288 because the last lesson
                // has no next one.
                var ((camp, lesson), (nextCamp, next)) = ((n / 24 + 1, n % 24 + 1), ((n + 1) / 24 + 1, (n + 1) % 24 + 1));
                if (place != Place.Snow) Assert.NotEqual(Chosen.Growing(place, camp, lesson), Chosen.Growing(place, nextCamp, next));
                var closing = Chosen.Answers(place, camp, lesson, 8, isClosing: true);
                // Under water only what grows is compared, not how the answers are staged.
                if (place.IsUnderwater) continue;
                // The last lesson of a camp may close like the first of the next one.
                if (lesson < 24) Assert.NotEqual(closing, Chosen.Answers(place, nextCamp, next, 8, isClosing: true));
                Assert.NotEqual(closing, Chosen.Answers(place, camp, lesson, 4, isClosing: false));
            }
    }

    /// <summary>
    /// The numbers are how many of the ten questions are answered rightly and which prize then
    /// shows: 0 for ten, 1 for eight and 2 for seven.
    /// </summary>
    [Theory]
    [InlineData(Grows.Rocket, 10, 0)]
    [InlineData(Grows.Cake, 7, 2)]
    [InlineData(Grows.Ship, 8, 1)]
    [InlineData(Grows.Train, 7, 2)]
    public void Right_answers_let_it_grow_wrong_ones_take_nothing_and_in_the_end_it_is_whole(Grows what, int right, int prize)
    {
        var stage = Play(() => TapTheCard(words[..6], closing: true, grows: what));
        var thing = Quiz(stage).Node.Below<Growing>()!;
        // Counts answers, not nodes, since several pieces may belong to one answer. Pieces with an
        // answer outside 1 to 10 and children that are no piece are left out.
        int Pieces() => thing.Node.Children.Where(c => c.Active).Select(c => c.Get<GrownPiece>()).OfType<GrownPiece>().Where(p => p.Answer is > 0 and <= 10).DistinctBy(p => p.Answer).Count();
        for (var question = 0; question < 10; question++)
        {
            // Once the right answers are used up, a question gets two wrong taps and no right one.
            for (var wrong = question < right ? 0 : 2; wrong > 0; wrong--)
            {
                Answer(stage, isRight: false);
                stage.Run(1.2f);
            }
            if (question < right) Answer(stage);
            if (question < 9) stage.Run(3.2f);
            // With 7 right answers the count goes up to 7 and stays there through questions 8 and
            // 9, so wrong answers neither add a piece nor take one.
            if (question < 9) Assert.Equal(Math.Min(question + 1, right), Pieces());
        }
        // The pieces still missing must come at the end. The thing may be gone by the time it is
        // looked at, which counts as well.
        Assert.True(stage.Until(() => !thing.Node.Alive() || Pieces() == 10, 6));
        Assert.True(stage.Until(() => stage.Player.lessonQuizPrizePanel![prize].Shown, 15));
    }

    [Fact]
    public void Friends_say_goodbye_page_by_page_after_the_feast_and_before_the_prize()
    {
        string[] lines = ["Wait for me!", "We're coming back!", "Goodbye!"];
        var (near, far) = (Page(Place.Sea), Page(Place.Space));
        var stage = Play(() => TapTheCard(words[..6], closing: true, grows: Grows.Rocket)
            .Farewell(([("snail", lines[0])], near), ([("pip", lines[1]), ("owl", lines[2])], far)));
        var prizes = stage.Player.lessonQuizPrizePanel!;
        // Ends the quiz without a single answer, because only what follows it matters here.
        stage.Player.EndLessonQuiz(100);
        foreach (var line in lines)
        {
            Assert.True(stage.Until(() => stage.Subtitle == line, 15), $"\"{line}\" isn't said");
            // Checked at every line, so a prize that comes between the two pages is noticed too.
            Assert.DoesNotContain(prizes.Children, p => p.Shown);
        }
        Assert.True(stage.Until(() => prizes.Children.Any(p => p.Shown), 15));
    }

    [Fact]
    public void A_word_to_be_read_is_heard_but_not_seen_and_what_it_means_stays_until_the_next_question()
    {
        var stage = Play(() => AskOnPages(Place.Street, "pip",
            ToRead("Where's my [umbrella]?", "hat, moon", "Here it is.", new(Place.Street, Mood.Rain), 1.3f, Pic("🐸", 0, 0, 300), Pic("☂️", 0, 0, 300)),
            ToRead("Where's the [moon]?", "hat, umbrella", "There!", new(Place.Hills, Mood.Night), 1.3f, Pic("🐻", 0, 0, 300))));
        var part = Quiz(stage);
        bool IsSeen(string picture) => part.Node.AllBelow<Picture>(hidden: false).Any(p => p.Sprite?.Name == picture);
        Assert.Equal("Where's my …?", part.problems[0]._questionText);
        Assert.Contains("umbrella", $"{part.problems[0]._questionAudio}");
        Assert.True(IsSeen("🐸") && !IsSeen("☂️"));
        Answer(stage);
        Assert.True(stage.Until(() => IsSeen("☂️") && !IsSeen("🐸"), 4));
        // Waits for whichever comes first, the next question or the umbrella's going. If the
        // umbrella went first, the number below would still be 0.
        Assert.True(stage.Until(() => part.questionNum == 1 || !IsSeen("☂️"), 12));
        Assert.Equal(1, part.questionNum);
    }

    [Fact]
    public void What_stands_still_looks_the_same_painted_once_and_sharp_in_every_window()
    {
        // The same shape with or without Still; a null in With adds nothing. Its rounded corners,
        // border and colour gradient would show a blurred or shifted copy.
        Node Thing(bool isStill) => new("thing") { Position = new(960, 540), Size = new(400, 300), With = { isStill ? new Still { Margin = 20 } : null, new Shape { Color = Color.Red, Bottom = Color.Blue, Radius = 60, Border = 12 } } };
        var (still, usual) = (new Kestova.Engine.Stage(), new Kestova.Engine.Stage());
        still.Add(Thing(true));
        usual.Add(Thing(false));
        // Goes to the larger window and back, so a painting kept from the size before would be
        // noticed both ways.
        foreach (var (width, height) in new[] { (960, 540), (1920, 1080), (960, 540) })
        {
            // The first picture in another size may still be the old one, enlarged.
            still.World.Picture(width, height).Dispose();
            still.World.Picture(width, height).Dispose();
            using var one = SkiaSharp.SKBitmap.FromImage(still.World.Picture(width, height));
            using var other = SkiaSharp.SKBitmap.FromImage(usual.World.Picture(width, height));
            var far = 0;
            for (var y = 0; y < height; y += 3)
                for (var x = 0; x < width; x += 3)
                    far = Math.Max(far, Math.Abs(one.GetPixel(x, y).Red - other.GetPixel(x, y).Red));
            // Compares red at every third pixel across and down, and allows a difference of up to
            // 24 of 255.
            Assert.InRange(far, 0, 24);
        }
    }

    /// <summary>
    /// Pages for the tests below, which build them by method name through BuildPart. A change to a
    /// page also changes what those tests expect.
    /// </summary>
    sealed class House : Lesson
    {
        public override Place[] Places => [Place.Bathroom];

        public Node V1() => Page(Place.Bedroom, Friend("fox", 0, Pose.SleepInBed), Pic("🛋️", 300, 0, 100));
        public Node V2() => Page(Place.Kitchen, Fridge(300, Ground, "🍎"));
        public Node V3() => Page(Place.Bathroom, Friend("fox", 0, Pose.Wash).AtIt(), Pic("🛁", 300, 0, 500));
        public Node V4() => Page(Place.Meadow, Page(Place.Room, Pic("🛋️", 0, 0, 400)));
        public Node V5() => Page(Place.Shop, Friend("fox", 0)).Bare(Furnishing.Shelf | Furnishing.Counter);
        public Node V6() => TapTheCard(words, at: Staging.Bubbles);
        public Node V7() => Page(Place.Snow, WordCard("hat", 300, 120), DragCard("cat", 200, 200, "🐱"), Gap("empty", 200, 200));
    }

    /// <summary>
    /// The bed in V1 comes with the pose and the sofa with the picture. In V4 the sofa stands on
    /// the inner page, so the meadow around it leaves out nothing. V5 names its furniture itself
    /// through Bare.
    /// </summary>
    [Theory]
    [InlineData("V1", Furnishing.Bed | Furnishing.Sofa)]
    [InlineData("V2", Furnishing.Fridge)]
    [InlineData("V3", Furnishing.Bath)]
    [InlineData("V4", Furnishing.None)]
    [InlineData("V5", Furnishing.Shelf | Furnishing.Counter)]
    public void A_room_leaves_out_what_a_scene_brings_itself(string part, Furnishing without) =>
        Assert.Equal(without, new House().BuildPart(part).Get<Backdrop>()!.Without);

    [Fact]
    public void Behind_answers_a_place_is_calm()
    {
        Assert.True(new House().BuildPart("V6").Get<Backdrop>()!.IsCalm);
        Assert.False(new House().BuildPart("V3").Get<Backdrop>()!.IsCalm);
    }

    [Fact]
    public void Words_stand_on_what_their_place_is_made_of_and_pictures_on_cards()
    {
        var page = new House().BuildPart("V7");
        var (word, picture, gap) = (page["hat"].Get<Surface>()!, page["cat"]["back"].Get<Surface>()!, page["empty"].Get<Surface>()!);
        // A word card and a gap carry the surface themselves, while a picture card has it on its
        // "back".
        Assert.Equal((Material.Snowy, false, true, Material.Hollow), (word.Material, word.HasPicture, picture.HasPicture, gap.Material));
        page["cat"]["face"]["Image"].Get<Picture>()!.Sprite = null;
        page["cat"]["face"].ShowFace(null, "cat");
        // The surface fetched before the change must follow it: without a picture on its face, the
        // card no longer counts as one with a picture.
        Assert.False(picture.HasPicture);
    }
}
