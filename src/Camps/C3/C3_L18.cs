/*
 * Holds what the lesson is made of, namely cover, places, hosts, words, phrases and tale, and
 * builds the last activity, a search game with a beanstalk. Places and Hosts have eight entries
 * each, in the order of V1 to V8. In V8 the number of answers drives the scenery: pieces marked
 * with an answer number change at 4 and at 7, while the ladybird has a new place after each
 * answer. The game ends above the clouds, where the worm looks out of the cabbage.
 */
namespace Kestova.Camps;

/// <summary>Nobody can pull out the giant cabbage, until the smallest one helps.</summary>
public sealed partial class C3_L18 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The giant cabbage", "🥬");

    /// <summary>
    /// V1 is on the farm, V2 in the street, V3 in the market and so on, so moving an activity means
    /// moving its entry here and in Hosts.
    /// </summary>
    public override Place[] Places => [Place.Farm, Place.Street, Place.Market, Place.Garden, Place.Farm, Place.Garden, Place.Forest, Place.Farm];

    public override string[] Hosts => ["fox", "rabbit", "pip", "panda", Farmer, "mouse", "bear", "rabbit"];

    /// <summary>
    /// Plain texts, so they can be constants, and they serve as a Sprite wherever one is wanted.
    /// </summary>
    const string Peas = "🫛", Pepper = "🫑";

    /// <summary>
    /// The activities pass these same names to PictureOf and Taught, so a word renamed here has to
    /// be renamed there.
    /// </summary>
    public override Word[] Words =>
    [
        new("vegetable", "🥦"),
        new("cabbage", Giant),
        new("peas", Peas),
        new("pepper", Pepper),
        new("mushroom", "brown-mushroom"),
        new("pull", Doing("bear", Pose.Pull)),
    ];

    /// <summary>
    /// Both come back in the activities: the peas in V3 and V8, the pulling in V1, V6 and V8.
    /// </summary>
    public override Phrase[] Phrases => ["Where are the peas?", "I can't pull it out."];

    /// <summary>
    /// Stops where the worm offers help, so the ending is left for V1 to tell.
    /// </summary>
    public override Phrase[] Tale => ["A cabbage as big as a car!", "Farmer, Horse and Fox pull.", "It doesn't move.", "Then Worm says: \"Let me help.\""];

    // With each answer Ladybird climbs up a beanstalk. What grows in the garden grows on its leaves, too, and on the clouds.
    public Node V8()
    {
        // Up to three answers the stalk climbs by 130 each and sways a little: 0 is at -300, 3 at
        // 90. From 4 on it is straight, and the heights repeat as -190, 30 and 250, so at 4 and 7
        // the ladybird starts low again just as the landscape changes.
        static Vector2 Top(int answers) => answers < 4 ? new(-430 + 26 * MathF.Sin(answers * 1.3f), -300 + answers * 130) : new(-430, -190 + (answers - 1) % 3 * 220);
        // One piece of stalk from the last top to this one, with its leaf right for even numbers
        // and left for odd ones. It needs i of at least 1, as it looks back to i - 1.
        static Node Grown(int i) => Group($"stalk {i}", 0, 0, 0, 0,
            Cord("#4F9A3E", 34, Top(i - 1), Top(i)),
            Pic("🍃", Top(i).X + (i % 2 == 0 ? 66 : -66), Top(i).Y - 20, 130).Turned(i % 2 == 0 ? 0 : 100));
        // Higher up it is there already, and thick.
        static Node Stalk() => Named("whole stalk", AsOne(
            Stroke("M 0 0 C 70 200 -70 400 0 600 S 70 1000 0 1200", 58, "#6DBB50", "#3F8A3A").At(-430, 600),
            AsOne(SideBySide(4, 250).Select((y, i) => Pic("🍃", -430 + (i % 2 * 2 - 1) * 84, y, 170).Turned(i % 2 == 0 ? 100 : 0)))));
        // The stem starts at the stalk's x of -430 and bends halfway to the leaf. The numbers are
        // written with the invariant culture, because a decimal comma would spoil the path. The
        // blade is wider than its name says: 330 gives about 409.
        static Node Leaf(float x, float y, float wide) => AsOne(
            Cord("#4F9A3E", 24, new(-430, y - 110), new((x - 430) / 2, y - 60), new(x, y)),
            Cut(FormattableString.Invariant($"M {-wide * .62f} 0 Q {-wide * .1f} {-wide * .36f} {wide * .62f} 0 Q {-wide * .1f} {wide * .44f} {-wide * .62f} 0 Z"), 8, "#9BDD6A", "#4F9A3E").At(x, y),
            Cord("#D9F5B4", 8, new(x - wide * .56f, y), new(x + wide * .56f, y)));
        // Three grounds for the same place, a hill from 0, a leaf from 4 and a cloud from 7, under
        // one shared name.
        static IEnumerable<Node> Ground(int place, Vector2 at) =>
        [
            Named($"below {place}", Hill(at.X, at.Y, 330)).With(answer: 0), Named($"below {place}", Leaf(at.X, at.Y, 330)).With(answer: 4), Named($"below {place}", Near("cloud", at.X, at.Y - 20, 440)).With(answer: 7),
        ];
        // It stands on the ground at 0.
        static Node Stands(string name, Sprite picture, float size, Func<Node, Node> does, params IEnumerable<IPiece?> with) =>
            Playing(name, 0, 165, 370, 350, Pic(picture, 0, size * .45f, size), [does(Pic(picture, 0, size * .45f, size)), .. with]);
        // Where the things touch the ground. They are placed 150 higher, since a thing is placed
        // by its middle and not by its foot.
        Vector2[] feet = [new(-180, -150), new(130, -340), new(430, -150), new(745, -340)];
        // The numbers in now are indexes into this array, so a new thing belongs at the end.
        // Carrot and corn are never asked for and don't move. The pepper jumps, turns round and
        // comes back to 144, which is .45 of its size of 320 and thus where it began; a new size
        // needs a new number there.
        Node[] things =
        [
            Stands("cabbage", PictureOf("cabbage"), 370, cabbage => cabbage.Bobs(0, 40, 0).Moves(0, 280, .6f, .4f)).Nearer(1.3f),
            Stands("peas", PictureOf("peas"), 310,
                peas => peas.Wobbles(14, 0),
                Pic("🟢", 0, 150, 90).Comes(.2f).Moves(-100, 330, .2f, .4f).Moves(-170, 0, .6f, .3f),
                Pic("🟢", 0, 150, 90).Comes(.3f).Moves(50, 390, .3f, .4f).Moves(60, 0, .7f, .3f),
                Pic("🟢", 0, 150, 90).Comes(.4f).Moves(120, 330, .4f, .4f).Moves(170, 0, .8f, .3f)),
            Stands("worm", "🪱", 310, worm => worm.Moves(0, 260, 0, .4f).Moves(0, 20, .5f, .3f).Leaves(.8f), Pic("🕳️", 0, 10, 190).Comes(.5f)),
            Stands("mushroom", PictureOf("mushroom"), 310, mushroom => mushroom.Bobs(0, 70, 0).Bobs(0, 70, .7f)),
            Stands("pepper", PictureOf("pepper"), 320, pepper => pepper.Moves(0, 290, 0, .4f).Turns(360, 0, .6f).Moves(0, 144, .9f, .4f)).Nearer(1.3f),
            Stands("carrot", "🥕", 300, carrot => carrot),
            Stands("corn", "🌽", 310, corn => corn),
        ];
        // The part is that of another lesson's game, so a change to that class reaches this
        // activity as well.
        var part = new C3_L03_V8();
        // Each text in now belongs to the question at the same place and must hold its answer:
        // "3,5,0,2" shows mushroom, carrot, cabbage and worm for the cabbage. It should hold no
        // second fitting thing; the question about P leaves out the peas. Ten questions need
        // eleven climbers, from 0 to 10.
        return WithCounter(part.LooksFor(Place.Farm,
            [
                Landscape(Place.Farm, 1.3f, 0, 60).With(answer: 0),
                Landscape(Place.Hills, 1.9f, 0, -380).With(answer: 4),
                Landscape(new(Place.Hills, Mood.Evening), 2.3f, 0, -680).With(answer: 7),
                Named("foot", Hill(-430, -310, 300)).With(answer: 0), Named("foot", Stalk()).With(answer: 4),
                .. Enumerable.Range(1, 3).Select(i => Grown(i).With(answer: i)),
                .. feet.SelectMany((at, place) => Ground(place, at)),
                new AFewAtATime { things = things, places = [.. feet.Select(at => at + new Vector2(0, 150))], now = ["3,5,0,2", "1,4,6,2", "5,0,3,2", "4,3,1,5", "5,6,4,0", "2,5,1,3", "0,1,6,4", "6,3,2,0", "4,2,5,1", "0,6,2,3"] },
                Named("below rabbit", Leaf(-730, -350, 330)).With(answer: 4), Named("below rabbit", Near("cloud", -730, -370, 520)).With(answer: 7),
                .. Enumerable.Range(0, 11).Select(i => Named("climber", Pic("🐞", Top(i).X, Top(i).Y + 50, 130)).With(answer: i)),
                Host(Pose.Hold, "watering-can"),
            ],
            things,
            ("It has big green leaves all round.", "cabbage"),
            ("Open it! Little green balls jump out.", "peas"),
            ("Who can dig without hands?", "worm"),
            ("It's brown, and it grows under trees.", "mushroom"),
            ("p, p! It begins with P.", "pepper"),
            ("It's pink, and it has no legs.", "worm"),
            ("Where are the peas?", "peas"),
            ("It's round and green, and as big as a car. I can't pull it out!", "cabbage"),
            ("Find the pepper. It's green today.", "pepper"),
            ("It has a hat, but it has no head.", "mushroom")), part, AboveTheClouds()).Ends("🪱", "Hello! I live here now.");
    }

    /// <summary>
    /// The stalk ends at 60, -100, inside the cabbage, which is drawn over it. The lowest cloud
    /// comes after the worm and hides the cabbage's foot, so that the house seems to rest on it.
    /// </summary>
    static Node AboveTheClouds() => View(Place.Hills, Mood.Evening, 1.9f, 0, -460,
        Pic("soft light", 60, 100, 1500),
        Cord("#4F9A3E", 60, new(-60, -600), new(30, -420), new(-20, -250), new(60, -100)),
        Near("cloud", -330, -230, 1000),
        Near("cloud", 420, -250, 1000).Mirrored(),
        Pic(Giant, 60, 90, 640),
        Oval(110, 120, 220, 240, "#FFF0A8", "#FFC94F").Edged(18, "#B97F48"),
        Friend("🪱", 115, Pose.Wave, .7f, 20).Floating().Feels(Feeling.Happy),
        Near("cloud", 60, -330, 1100),
        Friend("🐦", -640, Pose.Cheer, .8f, -40),
        Friend("🐞", 620, Pose.Wave, .9f, -130).Floating().Feels(Feeling.Happy));
}
