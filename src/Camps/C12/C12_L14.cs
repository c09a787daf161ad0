using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Cats or dogs? Two teams argue until it is evening. Then Mouse opens a box, and there is Hugo.</summary>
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

    const string Agree = "two friends and one thumb",
        Disagree = "rabbit disagrees",
        Argue = "two pull at one scarf",
        Prefer = "mouse takes the small cup",
        Fair = "two equal halves",
        Against = "bear says stop",
        Change = "panda changes his mind",
        Full = "Hugo with full cheeks",
        Homework = "eaten homework",
        TwoPieces = "both pieces",
        CutCake = "cake in two parts",
        Knife = "cake knife";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Agree, () =>
        [
            Friend("pip", -150, Pose.Cheer, .9f, -270).Feels(Feeling.Happy),
            Friend("mei", 150, Pose.Cheer, .85f, -270).Feels(Feeling.Happy),
            Pic("👍", 0, -130, 300),
        ]);
        Sprite.Paint(Disagree, () => [Friend("rabbit", -60, Pose.Stand, 1.05f, -290).Feels(Feeling.Friendly), Pic("👎", 180, 30, 230)]);
        Sprite.Paint(Argue, () => [Quarrel("fox", "rabbit", "🧣", 0, .72f).At(0, 150)]);
        Sprite.Paint(Prefer, () =>
        [
            Friend("mouse", -130, Pose.Hold, 1.15f, -280, holds: "🥤").Feels(Feeling.Happy),
            Pic("🥤", 170, -60, 400),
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
            Friend("panda", -110, Pose.Think, .95f, -290),
            Pic("🐶", 190, 170, 210), Pic("❌", 190, 170, 170),
            Pic("🐹", 190, -110, 260),
        ]);
        Sprite.Paint(Homework, 512, canvas => Drawn.Bitten(canvas, "📄", (120, 130, 60), (190, 60, 60), (400, 190, 70), (400, 300, 50), (180, 450, 60)));
        Sprite.Paint(TwoPieces, () => [Pic("🍰", -150, 0, 330), Pic("🍰", 150, 0, 330)]);
        Sprite.Paint(CutCake, 512, canvas => Drawn.Torn(canvas, "🎂", "M 306 0 H 338 L 330 512 H 314 Z"));
        Sprite.Paint(Knife, () => [Scenic.Cut("M -60 -40 L 200 -250 Q 260 -170 150 -90 L 0 30 Z", 14, "#E9EEF7", "#AEB9CC"), Scenic.Box(-110, -60, 260, 70, 35, "#8A62C8", "#5E3F96").Turned(40)]);
        // They fill their pictures.
        Sprite.Paint(Hugo, () => [Pic("hamster sits", 0, 110, 930)]);
        Sprite.Paint(Full, () => [Pic("full hamster sits", 0, 110, 930)]);
    }

    public Node V8()
    {
        (string Name, Sprite Picture, string Side, string Line, string Right, string Wrong, Node Page)[] reasons =
        [
            ("guide dog", "🕶️", "dogs", "They can lead people who can't see.", "That's why I don't agree with Rabbit: dogs can help people!", "Who walks in front, on a lead?",
                View(Place.Park, 1.5f, Mood.Evening, Pic("🦮", -420, -110, 660).Moves(-500, -110, .2f, 1.5f), Friend("grandma", 80, Pose.Walk, 1.3f, -410).PutsOn("🕶️").Moves(0, -410, .2f, 1.5f), Near("bush", 760, -330, 620))),
            ("soap", "🧼", "cats", "They wash themselves all day, and they don't need soap.", "They never need a bath. The spider likes that.", "Who hates having a bath?",
                View(new(Place.Bathroom) { Without = Furnishing.Bath }, 1.6f, 0, 50, Cut("M -330 0 H 330 Q 310 230 180 240 H -180 Q -310 230 -330 0 Z", 24, Color.White, "#CFD8EA").At(430, -80), Pic("🕸️", 430, 60, 420).Floating(), Box(430, -80, 760, 56, 28, Color.White, "#DDE5F2"), Pic("🕷️", 430, 130, 170).Floating().Bobs(0, -70, .2f), Pic("cat waves", -420, 60, 1050))),
            ("food", "🍗", "both", "Somebody has to feed them every day.", "Everybody who eats agrees.", "Is that true for only one of them?",
                View(Place.Kitchen, 1.7f, Mood.Evening, Pic("cat eats", 470, 10, 900), Pic("dog eats", -470, 10, 900).Mirrored(), Pic("🍗", -70, -110, 270).Floating(), Pic("🍗", 80, -130, 270).Mirrored().Floating(), Cut("M -300 0 H 300 L 230 180 H -230 Z", 40, "#F2709C", "#C94474").At(0, -180), Box(0, -180, 640, 40, 20, "#FFB3CC", "#F2709C"))),
            ("ball", "⚽", "dogs", "They bring the ball back again, and again, and again.", "Until your arm falls off.", "The other one only looks at the ball.",
                View(Place.Garden, 1.8f, Mood.Day, Pic("dog jumps", 90, 170, 760).Floating(), Pic("⚽", -270, 210, 230).Floating(), Friend("rabbit", -620, Pose.SitOnTheGround, 1.4f, -420).Feels(Feeling.Tired), AsOne(Enumerable.Range(0, 4).SelectMany(row => SideBySide(5 - row, 150).Select(x => Pic("⚽", 560 + x, -310 + row * 120, 165).Floating()))))),
            ("mouse", "🐭", "cats", "They run after mice in the barn.", "Our Mouse is against that reason.", "Who has long whiskers and a soft step?",
                View(Place.Farm, 1.4f, Mood.Evening, Pic("cat jumps", 380, 30, 800).Floating(), Friend("mouse", -420, Pose.Refuse, 1.8f, -420).AtIt().FacingRight().Feels(Feeling.Angry))),
            ("house", "🏠", "both", "They need a warm home and somebody who loves them.", "One sleeps on your feet, and one on your head.", "Look closely: both of them are cold.",
                View(new(Place.Bedroom, Mood.Night) { Without = Furnishing.Bed }, 1.9f, 0, 70, Box(0, 130, 900, 560, 90, "#FFFDF5", "#E6DDF2"), Friend("mei", 0, Pose.Stand, 1.35f, -400).Wears(Clothes.Pyjamas).Feels(Feeling.Asleep).Meant(), Duvet(0, -360, 1300, 620, Color.Blue), Pic("cat sleeps", 0, 430, 620).Floating(), Pic("dog sleeps", 130, -20, 760).Floating())),
        ];
        string[] sides = ["cats", "both", "dogs"];
        var part = new C12_L14_V8
        {
            dragItems = [.. reasons.Select(r => new Card { _identifier = r.Name, _sprite = r.Picture, _rightdescription = r.Right, _rightaudio = Spoken(r.Right) })],
            dragItemList = [.. reasons.Select(r => DragCard(r.Name, 270, 230, r.Picture))],
            slotItems = [.. sides.Select(side => new Card { _identifier = side })],
            slotItemList = [.. sides.Select((side, i) => Group(side, (i - 1) * 640, -60, 600, 620,
            [
                new Shape { Color = Color.Clear },
                .. reasons.Select(r => Later(r.Name, Group("", 0, 0, 260, 260, Pic(r.Picture, 0, 250, 260).Floating(), Later("wrong", Pic("❌", 0, 250, 180))))),
            ]))],
            problems = [.. reasons.Select(r => Ask(r.Line, $"{r.Name},{r.Side}", r.Wrong))],
        };
        foreach (var reason in reasons) part.slotItemList.First(end => end.Name == reason.Side)[reason.Name].Add(new ComesAlive { Does = reason.Page, Stays = false });
        Node[] homes = [.. part.dragItemList.Select(card => Home(card, 0, 380).Sized(1.1f).AsThing())];
        (Backdrop On, Sprite? Hat)[] places = [(new(Place.Park), null), (new(Place.Beach), "👒"), (new(Place.Garden, Mood.Evening), "🌻"), (new(Place.SchoolYard), "🧢"), (new(Place.Farm, Mood.Evening), null), (new(Place.Snow), "woolly-hat")];
        // Whoever has more reasons sits lower.
        return On(Place.Park, Scene(part,
        [
            WithEachQuestion(places.Select((place, i) => AsOne(Landscape(place.On, 1.5f, 0, 50), Box(0, 500, 12, 160, 6, "#B97B45"), Seesaw(reasons.Take(i).Sum(r => r.Side == "dogs" ? 1 : r.Side == "cats" ? -1 : 0), place.Hat)))),
            .. part.slotItemList,
            .. homes,
            FewAtOnce.Of(part.dragItemList, homes, atOnce: 1),
            WithEachQuestion(reasons.Select(reason => AsOne(Later(reason.Page)))),
        ]));

        static Node Seesaw(int dogs, Sprite? hat) => AsOne(
            Cut("M 0 -130 L 210 130 H -210 Z", 30, "#F2554F", "#B93A3A").At(0, -360),
            Group("board", 0, -240, 0, 0,
                Pic("cat sits", -690, 330, 720).Floating(), Pic("cat laughs", -165, 290, 640).Floating(), Pic("dog laughs", 165, 290, 640).Floating(), Pic("dog sits", 690, 330, 720).Floating(),
                hat is null ? null : AsOne(new[] { (-700f, 500f), (-165, 455), (190, 405), (668, 470) }.Select(at => Pic(hat, at.Item1, at.Item2, 180).Floating())),
                Plank(0, 0, 1840, 60), Box(-690, 34, 360, 34, 17, "#F2709C"), Box(0, 34, 620, 34, 17, "#8A62C8"), Box(690, 34, 360, 34, 17, "#FFC93C")).Turned(dogs * 7));
    }
}
