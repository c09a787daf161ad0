using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>How corn becomes popcorn, and what happens without a lid.</summary>
public sealed partial class C5_L23 : Lesson
{
    public override (string Title, string Emoji) Cover => ("From corn to popcorn", "🍿");

    public override Place[] Places =>
    [
        Place.Kitchen,
        Place.Farm,
        Place.Market,
        Place.Restaurant,
        Place.Classroom,
        Place.Farm,
        Place.Kitchen,
        Place.Meadow,
    ];

    public override string[] Hosts => ["pip", "pip", "bear", "panda", "owl", "pip", "fox", "pip"];

    public override Word[] Words =>
    [
        new("popcorn", "🍿", "Popcorn comes from corn.", "What comes from corn?"),
        new("chips", "🍟", "Chips come from potatoes.", "What comes from potatoes?"),
        new("ketchup", "ketchup", "Ketchup comes from tomatoes.", "What comes from tomatoes?"),
        new("wheat", "wheat", "Bread comes from wheat.", "What does bread come from?"),
    ];

    public override Phrase[] Phrases => [("First it is corn.", "🌽"), "Now it is popcorn!"];

    public override Phrase[] Tale => ["Pip forgets the lid.", "Pop, pop, pop!", "It snows popcorn in the kitchen, and Bear stands there with his mouth open."];

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(LidOfPot, 512, canvas =>
        {
            Drawn.Fill(canvas, "M 30 330 Q 60 190 256 180 Q 452 190 482 330 Z", "#F2735F", "#C93E35");
            Drawn.Fill(canvas, "M 16 322 H 496 Q 506 360 480 362 H 32 Q 6 360 16 322 Z", "#FF9683", "#D9503F");
            Drawn.Fill(canvas, "M 216 190 Q 210 120 256 118 Q 302 120 296 190 Z", "#3F4A6B", "#2B3350");
            Drawn.Line(canvas, "M 110 262 Q 170 220 250 216", "#FFC4B8", 14);
        });
        Sprite.Paint("too much ketchup", 512, Blot);
    }

    const string LidOfPot = "lid of Pip's pot";

    static void Blot(SkiaSharp.SKCanvas canvas)
    {
        Drawn.Fill(canvas,
            "M 20 290 Q 10 220 110 220 Q 130 150 220 180 Q 290 130 340 190 Q 440 180 450 250 Q 510 280 480 350 Q 470 420 440 360 Q 400 350 390 380 "
                + "Q 380 470 350 390 Q 260 370 210 390 Q 190 440 170 385 Q 90 390 80 360 Q 30 350 20 290 Z",
            "#FF6A52", "#D2322B");
        Drawn.Line(canvas, "M 130 256 Q 200 210 270 232", "#FFB3A3", 16);
    }

    public Node V3() => TellAndAsk(Words.Retold(
        ("", "Corn jumps in the pot. What do we get?"),
        ("", "Dad cuts potatoes. What does he make?"),
        ("", "Tomatoes go into a bottle. What is it?"),
        ("", "What does the baker need for his bread?")),
    [
        Page(Place.Kitchen,
            Pic("🌽", -230, -120, 400).Wobbles(10, .2f),
            AsOne(Enumerable.Range(0, 6).Select(i => Pic("pop", -200, 0, 90).Floating().Appears(.3f + i * .35f).Moves(0, 150, .3f + i * .35f, .3f).Moves(190, 40, .6f + i * .35f, .3f).Leaves(.95f + i * .35f))),
            Big("🍿", 190, -130, 430)),
        Page(Place.Kitchen,
            Friend("dad", -270, Pose.Hold, .8f, holds: "🔪"),
            Table(160, Ground, 460, 130, "#9BDB72"),
            Pic("🥔", 40, -115, 190),
            Big("🍟", 260, -85, 250).Comes(.7f)),
        Page(Place.Kitchen,
            Pic("🍅", -230, 0, 200).Floating().Moves(0, 140, .2f, .4f).Moves(190, 100, .6f, .3f).Leaves(.9f),
            Pic("🍅", -310, -200, 250),
            Pic("🍅", -80, -220, 250),
            Big("ketchup", 190, -110, 450)),
        Page(Place.Farm,
            Pic("wheat", -300, -90, 480).Wobbles(6, .2f),
            Pic("wheat", -110, -110, 480).Wobbles(6, .4f),
            Big("🍞", 200, -200, 320).Comes(.8f), Friend("mouse", 200, Pose.Cheer, .42f, -92).Floating().Meant().Comes(1.1f))
    ],
    [
        // Too much of it.
        View(Place.Kitchen, 1.3f, Mood.Evening, Pic("boiling-pot", 0, -200, 560), Pic("🌽", 0, 160, 330).Floating().Bobs(0, 130, .3f),
            AsOne(Enumerable.Range(0, 9).Select(i => Pic("pop", 0, 120, 170).Floating().Appears(.6f).Moves(-720 + i * 170, 420 - i % 3 * 130, .6f, .5f)))),
        View(Place.Kitchen, 1.3f, Mood.Day, Friend("dad", -200, Pose.Hold, 1, -400, "🔪").Feels(Feeling.Surprised), Pic("🥔", 200, -200, 330).Leaves(.7f), Pic("🍟", 200, -150, 460).Comes(.7f)),
        View(Place.Kitchen, 1.3f, Mood.Evening, Pic("ketchup", 60, -100, 640).Turns(-40, .3f, .4f), Pic("🍅", -250, -290, 210), Pic("🍅", 300, -290, 210), Oval(-270, -380, 620, 110, "#E0302F").Comes(.8f)),
        View(Place.Farm, 1.3f, Mood.Evening, Pic("wheat", -190, -60, 640).Wobbles(5, .3f), Pic("wheat", 190, -60, 640).Wobbles(5, .5f), Friend("mouse", 0, Pose.Hold, 1.4f, -400, "🍞").Feels(Feeling.Happy)),
    ]);

    static readonly (string Food, Sprite Looks, string From, Sprite Was, string Line)[] foods =
    [
        ("chips", PictureOf("chips"), "potato", "🥔", "First it is a potato. Now they are chips!"),
        ("popcorn", PictureOf("popcorn"), "corn", "🌽", "First it is corn. Now it is popcorn!"),
        ("ketchup", PictureOf("ketchup"), "tomato", "🍅", "First it is a tomato. Now it is ketchup!"),
        ("bread", "🍞", "wheat", "wheat", "First it is wheat. Now it is bread!"), ("cheese", "🧀", "milk", "🥛", "First it is milk. Now it is cheese!"),
    ];

    public Node V6()
    {
        const string ask = "Where does it all come from? Bring everything back!";
        string[] eaters = ["fox", "pip", "owl", "bear", "mouse"];
        // The first page is there before its line. Whoever has seen it eats it up.
        Node Becomes(int i, float at)
        {
            return Page(i % 2 == 0 ? Place.Farm : Place.Kitchen,
                Pic(foods[i].Was, -600, -130, 560).Turns(12, at - .5f, .2f).Turns(0, at - .3f, .2f),
                Pic("✨", 90, 230, 300).Floating().Comes(at - .1f).Leaves(at + .8f),
                Pic(foods[i].Looks, 90, -130, 560).Comes(at),
                Friend(eaters[i], 660, Pose.Think, 1.2f, Foot).Leaves(at + .7f),
                Friend(eaters[i], 660, Pose.Eat, 1.2f, Foot, i == 2 ? "🌭" : foods[i].Looks).Feels(Feeling.Yummy).Appears(at + .7f));
        }
        return LookFirst.ThenDrag(new C5_L23_V6(), Place.Farm,
            [.. foods.Select((f, i) => (eaters[i], f.Line, Becomes(i, i == 0 ? 3.2f : 1.9f)))],
            [.. new[] { 3, 0, 4, 2, 1 }.Select(i => (foods[i].Food, foods[i].Looks))], [],
            [.. foods.Select((f, i) => LookFirst.Goal(f.From,
                -730 + i * 365, -5, 340, 380,
                Pic(f.Was, 0, 20, 350),
                AsOne(new PopUp(), Pic(f.Looks, 60, -90, 260).Floating())))],
            [.. foods.Select(f => Ask(ask, $"{f.Food},{f.From}", "No, it doesn't come from that. Try again!"))]);
    }

    public Node V7() => Shadows(
        [
            .. Words.Retold(
                "Popcorn is corn that can jump.",
                "One potato makes lots of chips.",
                "Shake, shake … Too much ketchup!",
                "The wheat dances in the wind."),
            new("tomato", "🍅", "This tomato doesn't want to be ketchup.", ""),
        ], quick: true, riddles: ["It was corn, and it says pop. Which shadow is it?", "They are long, and they were a potato.", "Shake it! It's red.", "Bread comes from it.", "It's round, and it runs away."])
        .ToldOn(
            Told("popcorn", Place.Kitchen,
                BigPot(-100, .85f), AsOne(new[] { -760f, 310, -560, 400, -850, 250, -640, 830 }.Select((x, i) => Pic("pop", -100, 40, 150).Floating().Moves((x - 100) / 2, 340 - i % 3 * 80, .2f + i * .25f, .4f).Moves(x, -240 - i * 3 % 4 * 45, .6f + i * .25f, .7f))), Friend("pip", 620, Pose.Catch, 1.1f, Foot)),
            Told("chips", Place.Kitchen,
                Friend("dad", -620, Pose.Cheer, 1.2f, -430).FacingRight(), Pic("🥔", -170, -230, 330), AsOne(Enumerable.Range(0, 3).Select(i => Pic("🍟", 160 + i * 270, -210, 330).Comes(.5f + i * .3f)))),
            Told("ketchup", Place.Kitchen,
                Friend("fox", -430, Pose.Shrug, 1.4f, -440).Feels(Feeling.Surprised), Pic("🌭", 260, -300, 330), Pic("too much ketchup", 260, -290, 640).Floating().Comes(1),
                Pic("ketchup", 260, 150, 420).Floating().Turned(-165).Bobs(0, 60, .2f).Bobs(0, 60, .7f)),
            Told("wheat", Place.Farm,
                AsOne(new[] { -620f, -330, 180, 470 }.Select((x, i) => Pic("wheat", x, -120, 620).Turns(12, .2f + i * .1f, .6f).Turns(-12, 1 + i * .1f, .8f).Turns(8, 2 + i * .1f, .6f))), Friend("mouse", -80, Pose.Dance, 1.2f, Foot)),
            Told("tomato", Place.Kitchen,
                Friend("panda", -620, Pose.Hold, 1.2f, -430, "ketchup").FacingRight(), RunningTomato().Moves(330, 0, .3f, 2.6f)))
        // By the light of the fridge at night everything comes alive.
        .In(Mood.Night).WithoutCards(Oval(0, 235, 2300, 640, "#FFF0B840"), Oval(0, 235, 2050, 520, "#FFF8DC", "#FFE9AE"))
        .ThenUsed(
            AsOne([Pic("🍿", 0, 0, 403), .. Enumerable.Range(0, 5).Select(i => Pic("pop", 0, 120, 90).Floating().Moves(-200 + i * 100, 190 - Math.Abs(i - 2) * 70, .1f + i * .08f, .4f))]),
            AsOne(Pic("🍟", 0, 0, 403), Friend("mouse", 20, Pose.Cheer, .32f, 110).Floating().Meant()),
            AsOne(Pic("too much ketchup", -60, -160, 330).Floating().Comes(.3f), Pic("ketchup", 0, 20, 403).Turns(-50, .1f, .3f)),
            AsOne(Pic("wheat", -60, 0, 403).Turns(12, .1f, .4f).Turns(-12, .6f, .5f), Pic("🍞", 110, -110, 190).Floating().Comes(.4f)),
            RunningTomato().At(0, 170).Sized(.9f));

    // It has legs now.
    static Node RunningTomato() => AsOne(
        Stroke("M -50 0 L -90 90 L -130 90 M 50 0 L 110 70 L 150 50", 26, "#7A2B22").At(0, -300),
        Pic("🍅", 0, -180, 360).Floating(),
        Oval(-50, -160, 80, 96, Color.White), Oval(50, -160, 80, 96, Color.White), Oval(-66, -160, 34, 44, Color.Ink), Oval(34, -160, 34, 44, Color.Ink),
        Oval(0, -255, 60, 50, "#7A2B22")).Bobs(0, 40, .3f, .2f).Bobs(0, 40, .8f, .2f).Bobs(0, 40, 1.3f, .2f);

    static Node Told(string word, Place place, params IEnumerable<IPiece?> with) => View(new(place), 1.3f, 0, 40, [.. with, Sign(word, 640, 420, 90)]);
}
