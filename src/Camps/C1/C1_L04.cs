using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Six to ten, men and women, and a feather.</summary>
public sealed partial class C1_L04 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Tickle, tickle, achoo!", "🪶");

    public override Place[] Places =>
    [
        Place.Meadow,
        Place.Bedroom,
        Place.Sea,
        Place.Garden,
        Place.Mountains,
        Place.Street,
        Place.LivingRoom,
        Place.Party,
    ];

    public override string[] Hosts => ["pip", "fox", "pip", "fox", "pip", "fox", "pip", "teddy"];

    public override Word[] Words =>
    [
        new("six", "6️⃣"),
        new("seven", "7️⃣"),
        new("eight", "8️⃣"),
        new("nine", "9️⃣"),
        new("ten", "🔟"),
        new("man", "👨🏻"),
        new("woman", "👩🏻"),
        new("hand", "✋"),
    ];

    public override Phrase[] Phrases => [("Tickle his foot!", "🦶"), ("Eight women.", "eight women"), ("Ten fingers on my hands.", "ten fingers")];

    [ModuleInitializer]
    internal static void PaintWhatPhrasesCount()
    {
        Sprite.Paint("ten fingers", 512, () => Group("", 0, 0, 500, 500, Hand(0, 5, false).Sized(.46f).At(-126, 20), Hand(0, 5, true).Sized(.46f).At(126, 20)));
        Sprite.Paint("eight women", 512, () => Group("", 0, 0, 500, 500, Enumerable.Range(0, 8).Select(i => Friend("👩" + skins[i % 5], (i % 4 - 1.5f) * 125, Pose.Wave, .4f, i < 4 ? 10 : -240))));
    }

    public Node V6()
    {
        var part = new C1_L04_V6 { clipNumberList = Spoken(Counting.Numbers[..5]), clipGood = Spoken("Good!") };
        Tell(part, "Who is at home? Find five men.", "Find one woman.", "Find two boys.", "Find three girls.");
        // Behind twelve windows, six at a time; in one of them lives a cat.
        string[] home =
        [
            "man",
            "girl",
            "man",
            "boy",
            "girl",
            "man",
            "woman",
            "man",
            "cat",
            "boy",
            "girl",
            "man",
        ], kinds = ["man", "woman", "boy", "girl"];
        (string Head, float Size, float Feet)[] looks = [("🧔", .66f, -290), ("👩", .58f, -270), ("👦", .52f, -240), ("👧", .52f, -240)];
        var found = kinds.ToDictionary(k => k, _ => new List<Node>());
        part.windows = [.. home.Select((who, i) =>
        {
            var window = Group("window",
                0, 0, 250, 236, new Shape { Color = "#FFE9A8", Bottom = "#FFD27A", Radius = 28, Touchable = false },
                new Mask { Radius = 28 });
            if (who == "cat") window.Add(Figure("🐈", 0, -30, 180).Calls(part.ClickCat));
            else
            {
                var people = found[who];
                var (head, size, feet) = looks[Array.IndexOf(kinds, who)];
                // The light behind whoever is found is the room's own.
                people.Add(window.Add(Group($"{who}-{people.Count}", 0, 0, 250, 236,
                    new Shape { Color = Color.White.Fade(0), Radius = 28 },
                    who == "man" ? Friend(men[people.Count], 0, Pose.Stand, size * Tall(men[people.Count]), feet) : Friend(head + skins[people.Count], 0, Pose.Stand, size, feet),
                    Curtain(-1, i),
                    Curtain(1, i)).Calls(part.ClickItem, $"{who}-{people.Count}")));
            }
            return Group("wall", 0, 0, 0, 0,
                Flat("frame", 0, 0, 276, 262, Color.White, 36),
                window,
                Flat("sill", 0, -132, 300, 22, Color.White, 10));
        })];
        var house = Panel("house", 240, 60, 1330, 820, "#C8566A", part.windows);
        (part.manObjList, part.womanObjList, part.boyObjList, part.girlObjList) = ([.. found["man"]],
            [.. found["woman"]],
            [.. found["boy"]],
            [.. found["girl"]]);
        // Snow lies on the roof, and before the house.
        var roof = Cut("M -760 60 V -10 Q -400 -70 0 -50 T 760 -10 V 60 Q 720 110 660 60 Q 560 30 500 70 Q 440 120 380 60 H -200 Q -260 110 -330 60 H -560 Q -640 120 -700 60 Z", 0, "#FFFFFF", "#C9DAF6").At(240, 535);
        var drift = Cut("M -1000 200 V 20 Q -600 -60 -100 10 T 1000 -20 V 200 Z", 0, "#FFFFFF", "#B9CCF0").At(0, -400);
        part.gifts = [.. Gifts().Select(Later)];
        return Scene(part, new Backdrop(Place.Street, Mood.Evening | Mood.Snow), house, roof,
            Group("outside", -690, -130, 0, 0, [Teddy("asleep", with: Big("💤", 330, 330, 190)).At(0, 0).Sized(430 / Teddys), .. part.gifts]).Sized(1.3f), drift);
    }

    // Teddy sleeps in the snow, and everybody brings something warm.
    static Node[] Gifts() =>
    [
        Pic("woolly-hat", 0, 235, 250).Floating(),
        AsOne(Box(0, 12, 230, 52, 26, "#F2554F", "#C23447"), Box(70, -50, 52, 130, 20, "#F2554F", "#C23447")),
        Pic("🧤", 190, -85, 130).Floating(),
        Pic("🧤", -150, -70, 130).Mirrored().Floating(),
        Pic("🕶️", 0, 118, 170).Floating(),
        Pic("🌹", 205, 0, 150).Floating(),
        Pic("🧦", -120, -165, 150).Floating(),
        Pic("🧦", 110, -175, 150).Floating(),
        Pic("🍪", 0, -60, 100).Floating(),
        Pic("🧸", -20, -165, 170).Floating(),
        Pic("🐦", 0, 345, 120).Floating(),
    ];

    static Node Curtain(int side, int colour)
    {
        var curtain = Flat(side < 0 ? "left curtain" : "right curtain", side * 114, 0, 56, 250, Balloons.Colours[colour * 5 % 6].Lighter(.35f), 18);
        curtain.Touchable = false;
        return curtain;
    }

    // The brush isn't careful: what it paints on the bench, it paints on Teddy, too, who sleeps there.
    public Node V7()
    {
        (string Part, Sprite Thing, string Line, Place Place, Color Colour, float Size)[] things =
        [
            ("foot", Dyed("🦶", "#FF9A4A"), "Paint the foot orange.", Place.Beach, Color.Orange, 170), ("hand", Dyed("✋", "#3D9BFF"), "Paint the hand blue.", Place.Sea, Color.Blue, 150),
            ("ear", Dyed("👂", "#57C568"), "Paint the ear green.", Place.Forest, Color.Green, 120), ("nose", Dyed("👃", "#F2504B"), "Paint the nose red.", Place.Snow, Color.Red, 90),
            ("leg", "🦵", "Paint the leg yellow.", Place.Park, Color.Yellow, 150), ("arm", Dyed("💪", "#9B6FE0"), "Paint the arm purple.", Place.Circus, Color.Purple, 130),
            ("tummy", "🧸", "Paint Teddy orange.", Place.Bedroom, Color.Orange, 230),
        ];
        const float size = 510;
        var part = new C1_L04_V7_new
        {
            splashes = [.. things.Select(t =>
            {
                var (_, x, y) = places.First(place => place.Name == t.Part);
                return Later(Splash(x * size, y * size, t.Size, t.Colour));
            })],
        };
        return On(Place.Garden, part.Picture(
            Group("sleeper", -712, -130, 0, 0, [LongTeddy("asleep", with: Big("💤", 300, 330, 190)).At(0, 0).Sized(size / Teddys), .. part.splashes]),
            [.. things.Select(t => (t.Thing, t.Line, t.Place))]));
    }

    internal static Node Splash(float x, float y, float size, Color colour)
    {
        var splash = Pic(WhiteSplash, x, y, size, new PopUp()).Turned(x).Floating();
        splash.Get<Picture>()!.Color = colour;
        return splash;
    }
}
