/*
 * Builds three pages about Pip's day: V2 tells and asks what she does, V3 asks for the hour with
 * four clocks, and V5 shows her day as a film and asks which picture came back. Paint puts down
 * the photos under their names when the module loads, so that the tables and pages can call for
 * them. The tables day, habits and when belong together by position, and V3 adds scenes in the
 * same order. In both quizzes an answer is a position in such a list, written as text, and the
 * button with that position is the right one.
 */
using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// What Pip does every day, and when.
public sealed partial class C5_L01
{
    /// <summary>
    /// Each name is used twice: Paint puts a photo down under it, and the pages fetch the photo by
    /// it.
    /// </summary>
    const string GetsUp = "pip gets up", Brushes = "pip brushes her teeth", Breakfast = "pip has breakfast", GoesToSchool = "pip goes to school",
        Lunch = "pip eats her lunch", Home = "pip comes home", Plays = "pip plays with fox", GoesToBed = "pip goes to bed";

    [ModuleInitializer]
    internal static void Paint()
    {
        // The pieces come as functions, so that nothing is built when Photo is called, but only
        // when the painter runs. They follow the landscape in the order in which they are given,
        // inside a mask with round corners.
        static void Photo(string name, Backdrop place, float x, params Func<Node?>[] pieces) => Sprite.Paint(name, 768, () => Group("", 0, 0, 600, 600,
            Group("view", 0, 0, 590, 590, [new Mask { Radius = 60 }, Landscape(place, .8f, x), .. pieces.Select(piece => piece())])));
        Photo(GetsUp, new(Place.Bedroom), 300,
            () => Friend("pip", -70, Pose.WakeUp, .86f, -285).Wears(Clothes.Pyjamas),
            () => Pic("⏰", 175, -150, 240));
        Photo(Brushes, new(Place.Bathroom), -250,
            () => Friend("pip", 0, Pose.BrushTeeth, 1.15f, -410).Wears(Clothes.Pyjamas),
            () => Pic("🫧", 200, 150, 170), () => Pic("🫧", -210, 40, 130));
        // The order makes the scene: Pip, then the table before her, then what stands on it.
        Photo(Breakfast, new(Place.Kitchen), 100,
            () => Friend("pip", 0, Pose.Cheer, 1.1f, -330).Feels(Feeling.Yummy),
            () => Table(0, -330, 700, 200, "#FF9F7A"),
            () => Pic("🥞", -110, -90, 250), () => Pic("🥛", 170, -80, 190));
        Photo(GoesToSchool, new(Place.SchoolYard), 0, () => ToSchool("pip", 30, .9f, -270));
        Photo(Lunch, new(Place.Restaurant), 250,
            () => Friend("pip", -20, Pose.Eat, 1.15f, -400, "🍜").Feels(Feeling.Yummy));
        Photo(Home, new(Place.Garden), -200,
            () => Near("open cottage", 70, 90, 820),
            () => Together("mum", Pose.Hug, "pip", 60, .62f, -275));
        // Pip stands on the left and is turned round, so that she kicks towards the fox.
        Photo(Plays, new(Place.Playground), 0,
            () => Friend("pip", -170, Pose.Kick, .72f, -255).FacingRight(),
            () => Friend("fox", 170, Pose.Catch, .72f, -255));
        Photo(GoesToBed, new(Place.Bedroom, Mood.Night), 100,
            () => Friend("pip", 0, Pose.SleepInBed, .92f, -230),
            () => Pic("🌙", 180, 200, 130));
    }

    /// <summary>
    /// The order counts: habits and when, and the scenes and clocks in V3, go by the same
    /// positions. Whoever adds or moves a line here must do it there, too.
    /// </summary>
    static readonly Word[] day =
    [
        new("get up", GetsUp, "Every day my clock rings, and I get up.", "My clock rings. What do I do?"),
        new("go to school", GoesToSchool, "I take my bag and go to school.", "School begins soon! What do I do?"),
        new("eat lunch", Lunch, "I'm hungry! It's time to eat lunch.", "My noodles are hot. What do I do?"),
        Taught("come home", "Mum opens the door, and I come home.", "School is over. What do I do?"),
    ];

    // What she says about them beside a clock.
    static readonly string[] habits = ["I get up", "I go to school", "I eat my lunch", "I come home"];

    /// <summary>
    /// Hours as a clock shows them, from 1 to 12, so coming home is 3 and not 15. The words for
    /// them are found one place lower: 7 takes hours[6].
    /// </summary>
    static readonly int[] when = [7, 8, 12, 3];

    // The big clock is always there in time.
    public Node V2() => TellAndAsk(day, Telling.Photos).ToldOn(
        View(new(Place.Bedroom), 1.2f, 200, 20,
            Friend("pip", -90, Pose.WakeUp, 1, -400).Wears(Clothes.Pyjamas),
            Clocks.Big(7, 240, -130, 270).Wobbles(14, .1f).Wobbles(14, .8f).Wobbles(14, 1.5f)),
        View(new(Place.SchoolYard), 1.2f, 0, 20,
            ToSchool("pip", -500, 1, -400).Moves(0, -400, .1f, 1.2f),
            Clocks.Big(8, 260, -170, 220)),
        View(new(Place.Restaurant), 1.3f, 200, 20,
            Friend("pip", 20, Pose.Eat, 1.15f, -480, "🍜").Feels(Feeling.Yummy),
            Clocks.Big(12, 290, -80, 170)),
        View(new(Place.Garden), 1.3f, -200, 20,
            Near("open cottage", 90, -20, 900),
            Friend("mum", 70, Pose.Wave, .72f, -395).Leaves(1.2f),
            Friend("pip", -900, Pose.Run, .72f, -395).FacingRight().Moves(-80, -395, .1f, 1.1f).Leaves(1.2f),
            Together("mum", Pose.Hug, "pip", 80, .72f, -395).Appears(1.2f)));

    // A page with four pictures, of which one after the other gets light. Then four clocks want to know which of them is meant.
    public Node V3()
    {
        // The first four problems are told and the rest are asked; this number is where the one
        // ends and the other begins, and must fit the way problems is put together below.
        var part = new C5_L01_V3 { intersectionNo = day.Length, wrongSign = WrongSign(160), hasRightAfterRightAnswerInQuizItem = true };
        // One clip for each clock, in the order of the clocks, so the clip's position is that of
        // the button. The right hour gets one as well, or the later ones would move up by one
        // place.
        Clip?[] Wrong(string habit) => Spoken(when.Select(hour => $"{habit} at {hours[hour - 1]} o'clock."));
        (part.clipEatList, part.clipGetList, part.clipComeList, part.clipGoList) = (
            Wrong("I don't eat my lunch"),
            Wrong("I don't get up"),
            Wrong("I don't come home"),
            Wrong("I don't go to school"));
        (Backdrop Where, Node[] With)[] does =
        [
            (new(Place.Bedroom), [Friend("pip", -180, Pose.WakeUp, .6f, -190).Wears(Clothes.Pyjamas)]),
            (new(Place.SchoolYard), [ToSchool("pip", -180, .6f, -190)]),
            (new(Place.Restaurant), [Friend("pip", -180, Pose.Eat, .85f, -330, "🍜").Feels(Feeling.Yummy)]),
            (new(Place.Garden), [Near("open cottage", -180, 0, 560), Together("mum", Pose.Hug, "pip", -180, .45f, -205)]),
        ];
        // Two in a row: 0 and 1 stand at -455 and 455 in the upper row, 2 and 3 below them. Over
        // each scene lie a dark cover and a question mark; the clock with the hour from the same
        // position waits hidden.
        part.introItemsList = [.. day.Select((d, i) => Group(d.Text, i % 2 * 910 - 455, i < 2 ? 225 : -180, 880, 385,
            Group("view", 0, 0, 880, 385, [new Mask { Radius = 50 }, Landscape(does[i].Where, .55f, -40, 30), .. does[i].With]),
            Named("cover", Group("", 0, 0, 880, 385, new Shape { Color = Color.Ink.Fade(.72f), Radius = 50, Touchable = false })),
            Named("hover", Text("?", 240, 0, 0, 300, 320, Color.Yellow, weight: 800)),
            Later("clock", Clocks.Big(when[i], 240, 30, 260).Add(new Springy()).Node)))];
        // Starts high above its place: even the lower row ends at about 727, while the cords of
        // the clocks begin at 560.
        part.introPanel = Group("day", 0, 1100, 0, 0, part.introItemsList);
        // Three o'clock stands beside seven: nobody taps by the order of the day.
        Vector2[] at = [new(-670, 190), new(670, 190), new(670, -180), new(-670, -180)];
        // The button hands over its position in when, not the hour. The clear shape gives it a
        // surface that can be touched.
        part.btnItemsList = [.. when.Select((hour, i) => Group($"at {hour}",
            at[i].X, at[i].Y, 350, 350, new Shape { Color = Color.Clear },
            RightMark(335, 335),
            Clock(hour, size: 345)).Calls(part.ClickItems, i))];
        // Positions in the day, in the order of the questions: lunch, getting up, coming home,
        // school. The scenes, the lines and the answers of the quiz are all picked by it.
        int[] asked = [2, 0, 3, 1];
        // She waits, and when the clock is found it is time.
        Node Waits(Backdrop where, float zoom, Node waits, params Node[] now) => View(where, zoom, 0, 40, waits, Later("right", AsOne([new Instead { of = waits }, .. now])));
        // In the order of the day. When "right" shows, everything that waited gives way to what
        // comes now. In the garden the cottage gives way together with mum, so it has to be built
        // a second time among the new things.
        Node[] doing =
        [
            Waits(new(Place.Bedroom), 1.3f, Friend("pip", 0, Pose.SleepInBed, 1.15f, -400),
                Friend("pip", 0, Pose.WakeUp, 1.35f, -430).Wears(Clothes.Pyjamas)),
            Waits(new(Place.SchoolYard), 1.3f, AsOne(Pic("🎒", 190, -270, 330), Friend("pip", -60, Pose.Think, 1.3f, -430)),
                ToSchool("pip", 20, 1.3f, -430)),
            Waits(new(Place.Restaurant), 1.5f, Friend("pip", 0, Pose.Hold, 1.45f, -480, "🍽️").Feels(Feeling.Hungry),
                Friend("pip", 0, Pose.Eat, 1.45f, -480, "🍜").Feels(Feeling.Yummy)),
            Waits(new(Place.Garden), 1.3f, AsOne(Near("open cottage", 0, 40, 1060), Friend("mum", 0, Pose.Listen, .9f, -400)),
                Near("open cottage", 0, 40, 1060), Together("mum", Pose.Hug, "pip", 0, .95f, -400), Pic("❤️", 0, 240, 150).Comes(.3f)),
        ];
        // Here the scenes change from the order of the day to that of the questions: the first one
        // is doing[2], the restaurant.
        part.quizItemsList = [.. asked.Select(i => Later(doing[i]))];
        // Already in the order of asked, unlike the other tables: a change there needs the same
        // change here.
        string[] lines = ["When do I eat my lunch?", "When do I get up?", "When do I come home?", "When do I go to school?"];
        string[] told = [.. habits.Zip(when, (habit, hour) => $"{habit} at {hours[hour - 1]} o'clock.")];
        // Four sentences without an answer, then four questions. The first of these has n = 0 and
        // i = 2: it asks about lunch, wants "2", the clock at twelve, and replies with told[2].
        part.problems = [.. told.Select(line => Ask(line)), .. asked.Select((i, n) => Ask(lines[n], $"{i}").Reply($"Yes! {told[i]}"))];
        // The order is that of the layers: scenes, cords, clocks, and the wrong sign on top. Each
        // cord runs down behind the upper clock to the lower one on its side.
        part.quizPanel = Later(Group("clocks", 0, 0, World.Width, World.Height, [.. part.quizItemsList, Cord("#8A5A3C", 12, new(-670, 560), new(-670, -180)), Cord("#8A5A3C", 12, new(670, 560), new(670, -180)), .. part.btnItemsList, part.wrongSign]));
        return On(Place.Paper, Scene(part, part.introPanel, part.quizPanel));
    }

    // A film of her day. One of its pictures comes back for a moment.
    public Node V5()
    {
        (string Name, Sprite Picture, string Line)[] things =
        [
            ("get up", GetsUp, "At seven o'clock Pip gets up."),
            ("brush", Brushes, "She brushes her teeth."),
            ("breakfast", Breakfast, "She eats her breakfast."), ("school", GoesToSchool, "At eight o'clock she goes to school."),
            ("lunch", Lunch, "At twelve o'clock she eats her lunch."), ("home", Home, "At three o'clock she comes home."),
            ("play", Plays, "Every day she plays with Fox."),
            ("bed", GoesToBed, "And at eight o'clock she goes to bed."),
        ];
        // Answers, buttons and film pictures all count by the positions in things.
        var part = new C5_L01_V5 { wrongSign = WrongSign(150), clipRight = "fx:right" };
        Tell(part, [.. things.Select(t => t.Line)]);
        // Even positions stand on the left at -227, odd ones on the right at 228, so two
        // neighbours make a pair.
        Node Picture(int i) => Group(things[i].Name,
            i % 2 * 455 - 227, 0, 440, 440,
            Pic(things[i].Picture, 0, 0, 446),
            RightMark(440, 440));
        // Two pages with two boxes of two pictures: page 1, box 1 holds 1 * 4 + 1 * 2 = 6 and 7.
        // The code below reaches them by these steps, page, box, picture.
        part.introPanel = Group("day", 0, 1100, 0, 0,
            Enumerable.Range(0, 2).Select(page => Group($"page {page}",
                0, 90, 0, 0,
                Enumerable.Range(0, 2).Select(box => Group($"box {box}",
                    box * 926 - 463, 0, 0, 0,
                    Picture(page * 4 + box * 2),
                    Picture(page * 4 + box * 2 + 1))))));
        // The film begins with its first page, and there with "get up" already marked.
        part.introPanel[0][0][0]["right"].Show();
        part.introPanel[1].Hide();
        // The frame goes from the left box, -463, to the box that is meant: for 1 to 463, while
        // for 0 it stays where it is. The track finds its node by the name "border", so the two
        // must agree.
        Motion To(int box) => new() { Name = $"{box}", Length = .4f, Tracks = [Track.Of("border", Moves.X, (0, -463), (.4f, box * 926 - 463))] };
        part.redBoarderAnimator = new Animator { Motions = [To(0), To(1)] };
        // Added after the pages, so that these keep the positions 0 and 1. The border is 918 wide
        // and goes round a pair, which takes about 895, and lets touches through.
        part.introPanel.Add(Group("frame", 0, 90, 0, 0,
            part.redBoarderAnimator,
            Group("border", -463, 0, 918, 480,
                new Shape { Color = Color.Clear, Radius = 70, Border = 18, BorderColor = Color.Red, Touchable = false })));
        // Five of the eight pictures come back, and not in the order of the day: home, teeth, fox,
        // school, getting up.
        int[] asked = [5, 1, 6, 3, 0];
        // In the order of the questions and hidden at first. Each lies where the panel with the
        // question mark is and is a little larger, 590 against 570, so that it covers it.
        part.itemsList = [.. asked.Select(i => Later(Group("flash", -630, 90, 590, 590,
            new Springy(),
            Pic(things[i].Picture, 0, 0, 590))))];
        // Four in a row, in the order of the day: position 5 is in column 1 of the second row, at
        // 131 and -58. That position is what a click hands over.
        part.btnsList = [.. things.Select((t, i) => Group(t.Name,
            -165 + i % 4 * 296, 238 - i / 4 * 296, 284, 284, new Shape { Color = Color.Clear },
            Pic(t.Picture, 0, 0, 288),
            RightMark(284, 284)).Calls(part.ClickItem, i))];
        // The answer is the position in things as text, the same number as the button's: the first
        // question wants "5", coming home.
        part.problems = [.. asked.Select((i, n) => Ask(n == 0 ? "Look! What was it?" : "And this one? What was it?", $"{i}"))];
        part.quizPanel = Later(Group("answers", 0, 0, 0, 0,
        [
            Panel("what was it", -630, 90, 570, 570, "#3B3358", Text("?", 300, 0, 0, 300, 340, Color.Yellow, weight: 800)),
            .. part.itemsList,
            .. part.btnsList,
            part.wrongSign,
        ]));
        // The dark strip and its two rows of light holes come before the panels, so that the
        // pictures run over them. The strip lies at a height of 90, like the pages in their panel.
        return On(Place.Theatre, Scene(part,
            Box(0, 90, 1980, 690, 0, "#2A2440"),
            AsOne(SideBySide(22, 90).SelectMany(x => new[] { Box(x, 413, 44, 26, 8, "#FFF3D6"), Box(x, -233, 44, 26, 8, "#FFF3D6") })),
            AsOne(SideBySide(9, 216).Select(x => Box(x, -490, 204, 250, 70, "#D9574C", "#8E2F38"))),
            part.introPanel, part.quizPanel));
    }
}
