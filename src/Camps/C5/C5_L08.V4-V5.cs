/*
 * Builds two parts of the octopus lesson as trees of nodes. V4 is a three-page story with a
 * picture for each spoken line, and Balls lays out the eight balls for its throwing scenes. V5 is
 * a torch search through a dark house: one table holds what is seen and said in each room, and the
 * method turns it into the search, the rooms and a short close-up visit for each animal found. The
 * visits are made before the search is told about them, because the found things hold on to them.
 * Umbrella serves V2 and V8.
 */
namespace Kestova.Camps;

// Octopus throws eight balls, and at night everybody has a room.
public sealed partial class C5_L08
{
    /// <summary>
    /// Balls counts from 0 to 7 and its callers index this array, so there must be at least eight
    /// entries. The index also fixes a ball's colour, which keeps it the same from picture to
    /// picture.
    /// </summary>
    static readonly Sprite[] balls = ["🔴", "🟠", "🟡", "🟢", "🔵", "🟣", "🟤", "⚪"];

    static IEnumerable<Node> Balls(Func<int, Node> ball) => Enumerable.Range(0, 8).Select(ball);

    /// <summary>
    /// The same x, -665 + i * 190, is used for throwing and for vanishing, so a ball leaves from
    /// the column where it was juggled, -665 to 665. The arc comes from a sine: ball 0 hangs at
    /// about 189, ball 3 at about 424. When they return, ball i starts .15 after the one before, so
    /// Pile's lower rows land before the upper ones.
    /// </summary>
    public Node V4() => PictureForEachLine.Story(
        [("🐙", "Seal, what do you have on your nose?", View(Place.Island, 1.3f, 0, 60, Octopus.Swims(-430, -130, 1.05f).Looking("surprised"), Friend("🦭", 430, Pose.Jump, 1.3f, -430), Pic("⚽", 250, 165, 230))),
            ("🦭", "It's a ball. I have no hands, only a nose.", View(Place.Island, 1.8f, -200, Friend("🦭", 130, Pose.Jump, 1.6f, -500), Pic("⚽", -130, 240, 260).Turns(300, .2f, 2)))],
        [("🐙", "I have eight arms, so I can throw eight!", View(Place.Island, 1.5f, 200,
            [Octopus.Swims(0, -100, 1.25f).Looking("glad"), .. Balls(i => Pic(balls[i], -665 + i * 190, 130 + MathF.Sin((i + .5f) * MathF.PI / 8) * 300, 170).Bobs(0, 60, .2f + i * .1f, .4f))])),
            ("🦭", "Eight balls? Show me!", View(Place.Island, 1.8f, 100, Friend("🦭", 0, Pose.Cheer, 1.7f, -450)))],
        [("🐙", "One, two, three … Oh no! Where are they?",
            View(Place.Island, 1.5f, -100, [Octopus.Swims(0, -160, 1.2f, .1f, .2f, .3f, .4f, .5f, .6f, .7f, .8f).Looking("surprised"), .. Balls(i => Pic(balls[i], -665 + i * 190, 260, 170).Moves(-665 + i * 190, 760, .1f + i * .05f, .5f))])),
            ("🦭", "They are on their way back!",
                View(Place.Island, Mood.Day, 1.4f, [Octopus.Swims(-330, -160, 1.1f).Looking("surprised"),
                    .. Balls(i => Pic(balls[i], Pile(i).X, 760, 150).Moves(Pile(i).X, Pile(i).Y, .1f + i * .15f, .4f)), Friend("🦭", 560, Pose.Cheer, 1.2f, -430)]))])
        .Speaks("🐙", with: "jun")
        .Speaks("🦭", with: "panda");

    // Four, three and one on top of his head.
    static (float X, float Y) Pile(int ball) => ball < 4 ? (-540 + ball * 140, 155) : ball < 7 ? (-470 + (ball - 4) * 140, 275) : (-330, 395);

    // As pink as the jellyfish.
    static Node Umbrella(float x, float y, float size)
    {
        // The stick comes first in the group, so the canopy covers its upper end. In path strings
        // y grows downward, which is why the top of the canopy is negative.
        var umbrella = Group("umbrella", x, y, 0, 0,
            Scenic.Stroke("M 0 -150 V 130 Q 0 172 40 172 Q 76 172 76 134", 18, "#B5794A"),
            Cut("M -190 0 C -180 -220 180 -220 190 0 Q 142 -44 95 0 Q 47 -44 0 0 Q -47 -44 -95 0 Q -142 -44 -190 0 Z", 10, "#FFA3CC", "#E85A9A"));
        // The canopy is drawn 380 wide, so a size of 400 leaves it as drawn and 560 gives a zoom
        // of 1.4.
        umbrella.Zoom = size / 400;
        return umbrella;
    }

    // A house under the sea is cut open. Whoever is found has light in the room, and is visited there for a moment.
    public Node V5()
    {
        const float wide = 620, high = 420;
        // Makes a new backdrop at each call. Home in the table is a function for that reason: one
        // backdrop goes into the house and another into the visit.
        static Backdrop Dark(Place place, Furnishing without = Furnishing.None) => new(place, Mood.Night) { Without = without };
        (string Who, Sprite Picture, Func<Backdrop> Home, string Says, string Asks, Node[] Then, Node[] Visit)[] rooms =
        [
            ("shark", "shark on the sofa", () => Dark(Place.LivingRoom, Furnishing.Sofa | Furnishing.Shelf), "Good night, Shark! Sleep well.", "Who is sleeping on the sofa?",
                [Pic("🧸", 60, 10, 130), Pic("💤", 170, 130, 150)],
                [Pic("shark on the sofa", 0, 0, 1150), Pic("🧸", 190, 20, 400), Pic("💤", 520, 330, 300)]),
            ("dolphin", "dolphin in bed", () => Dark(Place.Bedroom, Furnishing.Bed | Furnishing.Shelf), "The dolphin is reading book after book!", "Who is reading a book in bed?",
                [.. new[] { -120, -50, 20 }.Select(y => Pic("📚", -220, y, 120))],
                [Pic("dolphin in bed", 60, 30, 1150), .. Enumerable.Range(0, 3).Select(i => Pic("📚", -700 + i * 25, -260 + i * 190, 300)), Pic("📚", 760, -250, 320)]),
            ("jellyfish", "jellyfish dances", () => Dark(Place.Party), "The jellyfish can dance all night.", "Who is pink and dancing?",
                [Pic("🪩", 200, 120, 150), Pic("🎶", -210, 90, 130)],
                [Pic("🪩", 330, 330, 330), Dances("jellyfish dances", -60, -20, 850, .1f), Dances("shrimp dances", 620, -200, 380, .2f), Dances("crab dances", -660, -260, 380, .4f), Pic("🎶", -560, 230, 230)]),
            ("squid", Doing("🦑", Pose.Hold, "🍰"), () => Dark(Place.Kitchen), "The squid has cake for all its arms!", "Who is eating cake at night?",
                [Pic("🎂", -200, -80, 170), Pic("🧁", 200, -80, 150)],
                [Pic("squid laughs", 0, 20, 900), .. new[] { ("🍰", -420f, 30f), ("🧁", -360, -230), ("🍩", -620, -180), ("🎂", 620, -190), ("🍪", 340, -270), ("🥧", 420, 60) }.Select((c, i) => Pic(c.Item1, c.Item2, c.Item3, 270).Appears(.1f + i * .15f))]),
            ("shrimp", Doing("🦐", Pose.Hold, "🥁"), () => Dark(Place.Theatre), "The shrimp is playing, and the crab is dancing.", "Who is playing the drum?",
                [Pic("crab dances", -200, -60, 210), Pic("🎵", 190, 110, 120)],
                [Pic(Doing("🦐", Pose.Hold, "🥁"), 330, 0, 850), Dances("crab dances", -430, -130, 640, .1f), Pic("🎵", -80, 330, 230)]),
            ("seal", "seal in the bath", () => Dark(Place.Bathroom, Furnishing.Bath), "The seal is dreaming of fish.", "Who is sleeping in the bath?",
                [Pic("🫧", -190, 60, 140), Thinks("🐟", 190, 110, 190)],
                [Pic("seal in the bath", -60, 40, 1000), Pic("💭", 560, 200, 640), Pic("🐟", 500, 250, 230), Pic("🐠", 660, 210, 200), Pic("🫧", -600, 130, 330)]),
        ];
        // Three rooms above and three below, in the order of the table. Room 4, the shrimp's, has
        // 4 % 3 - 1 = 0 and so stands at (0, -165).
        static Vector2 Room(int i) => new((i % 3 - 1) * wide, i < 3 ? 262 : -165);
        // The words keep their order but take picture and sentences from the room whose Who equals
        // their Text. First throws if a word has no room, so a new word needs a row in the table.
        var sea = SearchWithTorch(
                Words.Select(w => w with { Picture = rooms.First(r => r.Who == w.Text).Picture }).ToArray().Retold([.. Words.Select(w => rooms.First(r => r.Who == w.Text)).Select(r => (r.Says, r.Asks))]),
                Place.DeepSea)
            .Placed([.. rooms.Select((r, i) => (r.Who, Room(i).X, Room(i).Y, 390f))]);
        // So far below, the day is dark enough.
        sea.Get<Backdrop>()!.Mood = Mood.Day;
        // A backdrop of 820 by 461 is larger than its room of 604 by 412, and the mask cuts off
        // the rest.
        sea.Add(AsOne(rooms.Select((r, i) => Group("room", Room(i).X, Room(i).Y, wide - 16, high - 8, new Mask { Radius = 30 }, Group("place", 0, 25, 820, 461, r.Home())))), 0);
        // They must be in an array: the same nodes are used three times below, and a lazy query
        // would build new ones each time.
        Node[] visits = [.. rooms.Select(r => Later(View(r.Home(), 1.3f, 0, 60, r.Visit.Select(thing => thing.Floating()))).Leaves(2.8f))];
        foreach (var visit in visits) visit.Touchable = false;
        // Rooms and visits are paired by position. The group is sized by one over the scale of the
        // found picture, so at a scale of .5 it is doubled and the two cancel out. That scale is
        // read here, after Placed has run.
        sea.InTheLight([.. rooms.Zip(visits, (r, visit) => (r.Who, Group("then", 0, 0, 0, 0, [new ComesAlive { Does = visit }, .. r.Then]).Sized(1 / sea[r.Who].Scale.X)))]);
        foreach (var visit in visits) sea.Add(visit);
        return sea;
    }
}
