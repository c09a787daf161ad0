using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Cats or dogs? Two teams argue until the clock has gone round. Then Mouse opens a box, and there is Hugo.</summary>
public sealed partial class C12_L14 : Lesson
{
    public override (string Title, string Emoji) Cover => ("I see it differently", "💬");

    public override Place[] Places =>
    [
        Place.Classroom,
        Place.Kitchen,
        Place.Party,
        Place.SchoolYard,
        Place.Classroom,
        Place.Snow,
        Place.Theatre,
        Place.Park,
        Place.Theatre,
    ];

    public override string[] Hosts => ["owl", "fox", "mei", "rabbit", "mouse", "pip", "jun", "bear", "mouse"];

    public override Word[] Words =>
    [
        new("agree", Agree),
        new("disagree", Disagree),
        new("argue", Argue),
        new("prefer", Prefer),
        new("fair", Fair),
        new("against", Against),
        new("change your mind", Change),
    ];

    public override Phrase[] Phrases => [("I think that cats are better than dogs.", "🐈"), ("I don't agree, because dogs can help people.", "🐕"), ("You're right about that.", "👍")];

    public override Phrase[] Tale => ["Cats or dogs?", "The class argues for an hour and changes its mind twice.", "Then a hamster wins."];

    const string Hugo = "Hugo the hamster";

    const string Agree = "two thumbs up",
    Disagree = "rabbit disagrees",
    Argue = "nose to nose",
    Prefer = "mouse takes the small cup",
    Small = "mouse takes the small piece",
    Fair = "two equal halves",
    Against = "bear says stop",
        Change = "panda changes his mind", Full = "Hugo with full cheeks";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Agree, () =>
        [
            Friend("pip", -150, Pose.Cheer, .9f, -270).Feels(Feeling.Happy),
            Friend("mei", 150, Pose.Cheer, .85f, -270).Feels(Feeling.Happy),
            Pic("👍", -110, 235, 130),
            Pic("👍", 110, 235, 130),
        ]);
        Sprite.Paint(Disagree, () => [Friend("rabbit", -60, Pose.Stand, 1.05f, -290).Feels(Feeling.Friendly), Pic("👎", 180, 30, 230)]);
        Sprite.Paint(Argue, () =>
        [
            Friend("fox", -135, Pose.Shout, .82f, -280).Feels(Feeling.Angry).FacingRight(),
            Friend("rabbit", 135, Pose.Shout, .84f, -280).Feels(Feeling.Angry),
            Pic("💢", 0, 215, 160),
        ]);
        Sprite.Paint(Prefer, () =>
        [
            Friend("mouse", -130, Pose.Hold, 1.15f, -280, holds: "🥤").Feels(Feeling.Happy),
            Pic("🥤", 170, -60, 400),
        ]);
        Sprite.Paint(Small, () =>
        [
            Friend("mouse", -140, Pose.Hold, 1.15f, -280, holds: "🍰").Feels(Feeling.Happy),
            Pic("🍰", 150, -100, 340),
        ]);
        Sprite.Paint(Fair, () =>
        [
            Oval(0, -150, 590, 140, Color.White, "#DCE5F0"),
            Pic("🍰", -140, 0, 270),
            Pic("🍰", 140, 0, 270),
            Text("=", 190, 0, 200, 200, color: Color.Green, weight: 800),
        ]);
        Sprite.Paint(Against, () => [Friend("bear", -70, Pose.Stand, 1, -290).Feels(Feeling.Angry), Pic("✋", 170, 20, 300)]);
        Sprite.Paint(Change, () =>
        [
            Friend("panda", 0, Pose.Think, .72f, -290),
            Pic("🐶", -210, 190, 170),
            Pic("🐱", 210, 190, 170),
            Pic("➡️", 0, 210, 150),
        ]);
        // They fill their pictures.
        Sprite.Paint(Hugo, () => [Pic("hamster sits", 0, 110, 930)]);
        Sprite.Paint(Full, () => [Pic("full hamster sits", 0, 110, 930)]);
    }

    public Node V8()
    {
        // What a reason says is seen as soon as it has come to the right basket.
        static Node Animal(string does, float x, float size = 400) => Pic(does, x, 40, size).Floating();
        (string Name, Sprite Picture, string Side, string Line, string Right, string Wrong, Node[] Does)[] reasons =
        [
            ("guide dog", "🦮", "dogs",
                "They can lead people who can't see.", "That's why I don't agree with Rabbit: dogs can help people!",
                "Think of a yellow harness.", [Friend("grandpa", 140, Pose.Walk, .75f, -150, "walking-stick").PutsOn("🕶️"), Animal("dog stands", -120)]),
            ("bath", "🛁", "cats", "They wash themselves all day.", "They never need a bath.", "Who hates having a bath?", [Pic("🛁", 90, -60, 400).Floating(), Pic("🕸️", 90, 60, 200).Floating(), Animal("cat waves", -140, 460)]),
            ("bowl", "🥣", "both", "Somebody has to feed them every day.", "Everybody who eats agrees.", "Is that true for only one of them?", [Animal("cat eats", 190), Animal("dog eats", -190).Mirrored(), Pic("🥣", 0, -150, 240).Floating()]),
            ("ball", "⚽", "dogs",
                "They bring the ball back again, and again, and again.", "Until your arm falls off.",
                "The other one only looks at the ball.", [Animal("dog jumps", 60, 480), Pic("⚽", -190, -60, 190).Floating().Bobs(0, 60, .2f)]),
            ("barn", "barn", "cats",
                "They catch the mice in the barn.", "Our Mouse is against that reason.", "Mouse knows the answer, and she's hiding.",
                [Pic("barn", 130, 60, 420).Floating(), Animal("cat jumps", 10), Pic("mouse jumps", -200, -90, 260).Floating().Moves(-280, -90, .2f, 1)]),
            ("front door", "🏠", "both",
                "They're happy when you come home.", "One jumps, and one pretends to sleep.", "Look closely: both of them are waiting.", [Pic("🏠", 0, 100, 460).Floating(), Animal("dog jumps", -150, 360), Animal("cat sleeps", 160, 400)]),
        ];
        // Whoever is meant sits in its basket, and what speaks for it lands before it.
        (string Name, float X, Sprite[] Who, Color Cloth)[] sides = [("cats", -620, ["cat sits"], "#F2A6C0"), ("both", 0, ["cat laughs", "dog laughs"], "#B9A2EE"), ("dogs", 620, ["dog sits"], "#FFD98A")];
        var part = new C12_L14_V8
        {
            dragItems = [.. reasons.Select(r => new Card
            {
                _identifier = r.Name,
                _sprite = r.Picture,
                _rightdescription = r.Right,
                _rightaudio = Spoken(r.Right),
            })],
            dragItemList = [.. reasons.Select(r => DragCard(r.Name, 270, 230, r.Picture))],
            slotItems = [.. sides.Select(s => new Card { _identifier = s.Name })],
            slotItemList = [.. sides.Select(side => Basket(side.Name, side.X, side.Who, side.Cloth))],
            problems = [.. reasons.Select(r => Ask(r.Line, $"{r.Name},{r.Side}", r.Wrong))],
        };
        // And then one sees it at home, in the street or on the farm.
        Node[] proofs =
        [
            View(Place.Street, 1.5f, Mood.Day, Friend("grandpa", 160, Pose.Walk, 1.2f, -400, "walking-stick").PutsOn("🕶️"), Pic("🦮", -420, -130, 640)),
            View(Place.Bathroom, 1.6f, Mood.Day, Pic("🛁", 330, -90, 760), Pic("🕸️", 330, 130, 360).Floating(), Friend("🐈", -420, Pose.Wave, 1.5f, -400)),
            View(Place.Kitchen, 1.5f, Mood.Evening, Pic("cat eats", 500, -120, 660), Pic("dog eats", -500, -120, 660).Mirrored(), Pic("🥣", 0, -250, 380)),
            View(Place.Park, 1.8f, Mood.Day, Pic("dog jumps", 200, 0, 800).Floating(), Pic("⚽", -180, 90, 260).Floating(), Friend("rabbit", -600, Pose.SitOnTheGround, 1.1f, -400).Feels(Feeling.Tired)),
            View(Place.Farm, 1.4f, Mood.Day, Pic("cat jumps", 320, 0, 760).Floating(), Friend("mouse", -480, Pose.Run, 1.5f, -400).Feels(Feeling.Scared)),
            View(Place.LivingRoom, 1.3f, Mood.Evening, Pic("🚪", -640, -20, 800), Friend("mei", -380, Pose.Cheer, 1.15f, -400), Pic("dog jumps", 130, -10, 560).Floating(), Pic("cat sleeps", 560, -120, 560)),
        ];
        foreach (var (reason, page) in reasons.Zip(proofs)) part.slotItemList.First(basket => basket.Name == reason.Side)[reason.Name].Add(new ComesAlive { Does = page, Stays = false });
        Node[] homes = [.. part.dragItemList.Select((card, i) => Home(card, (i % 3 - 1) * 420, -255).Sized(1.22f).AsThing())];
        return On(Place.Park, Scene(part,
        [
            // Three things to choose from lie there, and with each question it's somewhere else.
            WithEachQuestion(new[] { Place.Street, Place.Bathroom, Place.Kitchen, Place.Park, Place.Farm, Place.LivingRoom }.Select(place => Landscape(new(place) { Without = Furnishing.All }, 1.4f, 0, 200))),
            // The baskets stand on a long table.
            Box(-880, -290, 50, 260, 12, "#B97B4B", "#8A5A3C"), Box(880, -290, 50, 260, 12, "#B97B4B", "#8A5A3C"), Plank(0, -172, 1900, 56),
            .. part.slotItemList,
            .. homes,
            FewAtOnce.Of(part.dragItemList, homes, atOnce: 3),
            Pic(Full, 780, -300, 270),
            Group("list", 0, 0, 0, 0, SideBySide(6, 70).Select(x => Later(Pic("⭐", x, 430, 60)))),
            WithEachQuestion(proofs.Select(page => AsOne(Later(page)))),
        ]));

        Node Basket(string name, float x, Sprite[] who, Color colour)
        {
            var waits = AsOne(who.Zip(SideBySide(who.Length, 270), (picture, at) => Pic(picture, at, 60, who.Length > 1 ? 430 : 620).Floating()));
            return Group(name, x, 130, 580, 560,
            [
                new Shape { Color = Color.Clear },
                waits,
                // They sit in it.
                Cut("M -270 -70 H 270 L 225 100 H -225 Z", 40, "#E0A25E", "#A9703F").At(0, -190), AsOne(InRows(14, 7, 64, 60, 0, -200).Select(at => Box(at.X, at.Y, 46, 16, 8, "#F3C88E"))), Box(0, -112, 570, 56, 28, colour.Lighter(.15f), colour.Darker(.12f)),
                .. reasons.Select(r => Later(r.Name, Group("", 0, 0, 260, 260,
                [
                    .. r.Side == name ? [new Instead { of = waits }, .. r.Does] : new IPiece[] { Pic(r.Picture, 0, -130, 260).Floating() },
                    Later("wrong", Pic("❌", 0, -130, 180)),
                ]))),
            ]);
        }
    }
}
