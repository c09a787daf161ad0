/*
 * Holds what the lesson is made of: its cover, places, hosts, words and phrases, along with the
 * pictures and the small builders that its scenes share. Paint hands over the lesson's own
 * pictures when the module is loaded, each under a constant name, and the scenes later ask for
 * them by that name. Sea, Waves, Boat and OnPole draw the parts of a harbour or a voyage, and
 * OnSea puts a view together from them. Light tints sea and waves alike, so both need the same
 * mood. Up is positive in the scenes, but down is positive in the path strings.
 */
namespace Kestova.Camps;

/// <summary>The friends sail round the world and buy something in every harbour, until there's no room for the friends.</summary>
public sealed partial class C8_L13 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Round the world by ship", "🚢");

    /// <summary>
    /// Goes by position together with Hosts, so the two need the same length. The seventh is the
    /// park, where V7 finds its pond, and the eighth is the ship's deck, on which V8 paints its
    /// flags.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Sea,
        Place.Sea,
        Place.Sea,
        Place.Market,
        Place.Museum,
        Place.Sea,
        Place.Park,
        Place.ShipDeck,
    ];

    /// <summary>
    /// The name at each position belongs to the place at the same position: jun is seventh, for the
    /// park, and mouse is eighth and also speaks the last words of V8.
    /// </summary>
    public override string[] Hosts => ["mei", "bear", "mei", "panda", "owl", "mouse", "jun", "mouse"];

    /// <summary>
    /// The first three have pictures that Paint draws, the countries have their flags. V8 uses the
    /// same spelling of the countries for its ships and answers and to ask for their pictures, so a
    /// change here has to be made there as well.
    /// </summary>
    public override Word[] Words =>
    [
        new("flag", DuckFlag),
        new("sailed", Sailed),
        new("harbour", Harbour),
        new("Japan", Japan),
        new("France", France),
        new("Italy", Italy),
        new("Germany", Germany),
    ];

    /// <summary>
    /// Both come back in the scenes: "We sailed to" begins three lines of the song in V6, and mum
    /// asks the question at the end of V7.
    /// </summary>
    public override Phrase[] Phrases => ["We sailed to Italy.", "What did you buy in Japan?"];

    public override Phrase[] Tale => ["The friends sailed round the world and bought a present in every harbour.", "At the end there was no room for the friends."];

    /// <summary>
    /// The first nine are the names under which Paint hands over its pictures, so a scene that uses
    /// the constant can't miss its picture by a slip in spelling. The four flags are emoji and need
    /// no painting.
    /// </summary>
    const string DuckFlag = "duck flag", Sailed = "mei and bear sailed", Harbour = "harbour", Tower = "tower in Paris", PizzaPan = "pizza in its pan", Bitten = "bitten flag", Cabin = "cabin with a round window", Bite = "sushi between chopsticks", Sun = "red sun",
        Japan = "🇯🇵", France = "🇫🇷", Italy = "🇮🇹", Germany = "🇩🇪";

    /// <summary>
    /// The runtime calls this by itself before any other code of the module is used, so the
    /// pictures have their names before a scene asks for one. For that it has to stay static,
    /// without parameters or result, and no less visible than internal.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // The cloth reaches from -200 to 300 and the pole ends at -202, so they all but touch. The
        // pole stands out 20 above the cloth.
        Sprite.Paint(DuckFlag, () =>
        [
            Flat("pole", -220, 0, 36, 590, "#A9704A", 12),
            Flat("cloth", 50, 110, 500, 330, "#FF8A3D", 24),
            Pic("🦆", 50, 110, 270),
        ]);
        Sprite.Paint(Sun, () => [Oval(0, 40, 300, 300, "#DD2438")]);
        // The handle comes first, so that the pan covers its inner end: it begins at 75, and the
        // pan reaches to 155. The pan's two rounds and the pizza share the middle at -70 and get
        // smaller, 450, 390 and 370, which leaves a rim.
        Sprite.Paint(PizzaPan, () => [Box(190, 0, 230, 56, 28, "#5A6180", "#2B2F45"), Oval(-70, 0, 450, 450, "#5A6180", "#2B2F45"), Oval(-70, 0, 390, 390, "#3A3F5A", "#4A506B"),
            Pic("whole-pizza", -70, 0, 370)]);
        Sprite.Paint(Bitten, 512, canvas => Drawn.Bitten(canvas, DuckFlag, (512, 51, 44), (478, 115, 44), (491, 183, 44), (452, 247, 44), (503, 256, 44), (427, 307, 44), (486, 316, 44)));
        // The wave is last, so that it hides the lower edge of the boat and of the two faces.
        Sprite.Paint(Sailed, () =>
        [
            Pic("⛵", 0, 20, 590),
            Pic("👧🏻", -120, -110, 190),
            Pic("🐻", 70, -110, 200),
            Cut("M -290 0 Q -240 -44 -190 0 Q -140 -44 -90 0 Q -45 -44 0 0 Q 45 -44 90 0 Q 140 -44 190 0 Q 240 -44 290 0 Q 250 76 0 80 Q -250 76 -290 0 Z", 8, "#7DD3F7", "#3FA9E8").At(0, -215),
        ]);
        // The water reaches up to -40 and covers the foot of the wall, which ends at -45, so no
        // sky shows between them. Its lower edge is at -280, like that of the sky, with the same
        // round corners.
        Sprite.Paint(Harbour, () =>
        [
            Flat("sky", 0, 0, 590, 560, "#CFEBFF", 50),
            Pic("🏠", -170, 130, 210),
            Pic("🏡", 20, 135, 200),
            Pic("lighthouse", 205, 130, 260),
            Flat("wall", 0, -10, 590, 70, "#C9B08A", 0),
            Flat("water", 0, -160, 590, 240, "#5CC4F0", 50),
            Pic("⛵", -190, -90, 190),
            Pic("⛵", 0, -130, 190),
            Pic("⛵", 190, -90, 190),
            Pic("⚓", 0, -10, 110),
        ]);
        Sprite.Paint(Bite, () => [Pic("🥢", 60, 60, 480), Pic("🍣", -130, -170, 320)]);
        // Painted for the whole stage and not as a sprite. The wall goes all over it except for
        // the window, where whatever lies behind can be seen.
        WholeStage.Paint(Cabin, canvas =>
        {
            // The middle and radius are written out again for the rivets below, so change them
            // together.
            var window = Drawn.Circle(50, -40, 390);
            Drawn.Without(canvas, window, () =>
            {
                Drawn.Fill(canvas, "M -980 -560 H 980 V 560 H -980 Z", "#C9835A", "#7E4636");
                // Gaps between the planks at -420, -260, -100, 60, 220 and 380. The next would be
                // 540, which the loop leaves out.
                for (var y = -420; y < 540; y += 160) Drawn.Line(canvas, $"M -980 {y} H 980", "#6E3A2E", 8);
            });
            // Drawn after the wall, as half of the ring lies inside the opening. It is 76 wide, so
            // it goes from 352 to 428 from the middle and hides the cut edge.
            Drawn.Line(canvas, window, "#F2B64C", 76);
            Drawn.Line(canvas, window, "#FFE3A0", 16);
            for (var i = 0; i < 12; i++)
            {
                // Twelve rivets, 30 degrees apart. The first is on the right at 440, -40, the
                // second at 388, 155, and so on round the ring.
                var (sine, cosine) = MathF.SinCos(i * MathF.Tau / 12);
                // A line only 1 long but 30 wide looks like a spot. Invariant keeps the numbers in
                // the form that a path needs, whatever the language of the device.
                Drawn.Line(canvas, FormattableString.Invariant($"M {50 + 390 * cosine:0} {-40 + 390 * sine:0} h 1"), "#A9682A", 30);
            }
        });
        Sprite.Paint(Tower, 512, canvas =>
        {
            // The canvas is 512 wide and counts from its upper left corner. Both sides mirror each
            // other at 256, such as 88 and 424 at the feet, so a point that is moved on one side
            // has to be moved on the other.
            Drawn.Fill(canvas, "M 246 12 H 266 L 288 230 Q 322 400 424 500 H 334 Q 312 410 256 410 Q 200 410 178 500 H 88 Q 190 400 224 230 Z",
                "#B5A99B", "#7C7268");
            Drawn.Line(canvas, "M 204 232 H 308 M 152 372 H 360", "#5C554E", 20);
            Drawn.Line(canvas, "M 232 250 L 300 352 M 280 250 L 212 352 M 240 130 L 276 210 M 272 130 L 236 210", "#5C554E", 9);
        });
    }

    /// <summary>
    /// Every mood that isn't named here, such as Day, gets white.
    /// </summary>
    static Color Light(Mood hour) => hour switch { Mood.Evening => "#FFC6CE", Mood.Night => "#8C94DC", Mood.Rain => "#B9C6D6", Mood.Snow => "#DCE6F5", _ => Color.White };

    /// <summary>The sea from here down to the lower edge.</summary>
    static Node Sea(Mood hour, float top = -170) => Stretched("scenery/sea", 0, (top - 570) / 2, 1980, top + 570).Lit(Light(hour));

    /// <summary>
    /// Takes the sea's light from the place, but adds no waves: the caller puts them last, with the
    /// same mood. With top at -170 the sea is 400 high round -370, so it goes from -170 down to
    /// -570. The view has the same numbers as the one in At, so the picture doesn't jump between
    /// the two.
    /// </summary>
    static Node OnSea(Backdrop place, float top, params IEnumerable<IPiece?> with) => View(place, 1.25f, 0, 110, [Sea(place.Mood, top), .. with]);

    /// <summary>Waves before whatever floats.</summary>
    static Node Waves(Mood hour, float y = -400) => AsOne(Stretched("scenery/sea", 0, (y - 600) / 2, 1980, y + 600).Lit(Light(hour)),
        AsOne(SideBySide(4, 560).Select(x => Near("swell", x, y, 700).Lit(Light(hour)))));

    /// <summary>A boat with whoever and whatever is in it.</summary>
    static Node Boat(float x, float y, float size, params IEnumerable<IPiece?> aboard) =>
        Group("boat", x, y, 0, 0, [Near("rowing boat", 0, 0, size), .. aboard, Near("rowing boat front", 0, 0, size)]);

    /// <summary>The same under the flag of its country.</summary>
    static Node Boat(Sprite flag, float x, float y, float size, Node? aboard = null) => Boat(x, y, size,
        Box(size * -.3f, size * .34f, 22, size * .95f, 8, "#C98E5C", "#A9704A"), Pic(flag, size * -.02f, size * .58f, size * .56f), aboard);

    /// <summary>On its pole, which stands in the ground.</summary>
    static Node OnPole(Sprite flag, float x, float y, float size) =>
        AsOne(Box(x - size * .46f, (y + size * .42f - 380) / 2, size * .05f + 8, y + size * .42f + 380, 8, "#C98E5C", "#A9704A"), Pic(flag, x, y, size).Floating());

    /// <summary>
    /// With Waves at -300, as in the line about the wet flag, the water in front goes from -300
    /// down to -600. Flag, whale and mouse come before it in the list, so their lower parts are
    /// under water.
    /// </summary>
    public Node V6() => Song("mouse,bear",
        ("We sailed to France for bread and cheese.",
            At(new(Place.Street, Mood.Evening), [Pic(Tower, 120, 250, 900), OnPole(France, -680, 290, 330)], 0,
                [Aboard("bear", -420, Pose.Carry, 1.15f, "🥖"), Aboard("mouse", -20, Pose.Sing, 1.4f), Aboard("fox", 420, Pose.Eat, 1.15f, "🧀")])),
        ("We sailed to Japan with one small sneeze.",
            At(new(Place.Mountains, Mood.Snow), [Pic("🏔️", -200, 220, 900).Floating(), OnPole(Japan, -680, 290, 330)], 20,
                [Aboard("mouse", -330, Pose.Ears, 1.4f).Feels(Feeling.Surprised), Aboard("bear", 250, Pose.Sneeze, 1.35f)])),
        ("We sailed to Italy, round the boot.",
            At(new(Place.Market), [OnPole(Italy, -680, 290, 330), Pic("🥾", 0, 260, 620)], 40, [Aboard("mouse", -440, Pose.Sing, 1.2f), Aboard("bear", 500, Pose.Point, 1.2f)])),
        ("A clock from Germany said … hoot?",
            At(new(Place.Forest, Mood.Night), [Pic("🏰", 640, 250, 760), OnPole(Germany, -680, 290, 330)], 40,
                [Pic("cuckoo-clock", 0, 370, 860).Floating(), Pic(Doing("owl", Pose.Wave), 0, 540, 400), Aboard("mouse", -420, Pose.Dance, 1.3f), Aboard("rabbit", 430, Pose.Dance, 1.1f)])),
        ("Our flag was wet, our ship was low.",
            OnSea(new(Place.Sea, Mood.Rain), -170, Pic("🐳", 470, -60, 860),
                Pic(DuckFlag, -300, -160, 760), Friend("mouse", -575, Pose.Sing, 1, 130).Floating(), Waves(Mood.Rain, -300))),
        ("Home, sweet harbour! Hello, hello!",
            View(Place.Beach, Mood.Evening, 1.2f, 0, 40,
                Friend("bear", -690, Pose.Dance, 1.15f, -420), Friend("panda", 700, Pose.Dance, 1.15f, -420), Friend("mouse", -330, Pose.Dance, 1.35f, -460), Friend("fox", 350, Pose.Dance, 1.2f, -460),
                Friend("grandma", 0, Pose.Dance, 1.35f, -560))));

    // It is only the pond in the park.
    public Node V7() => TalkInPictures(
        View(Place.Park, Mood.Evening, 1.3f, 0, 50, Friend("pip", -480, Pose.Eat, 1.6f, -560, "🥪"), Friend("jun", 60, Pose.Eat, 1.45f, -560, "🥪"), Friend("🦆", 600, Pose.Cheer, 1.3f, -430)),
        ("pip", "Did we sail to Japan?", OnSea(new(Place.Island), -170, Boat(-60, -200, 1300,
            [Friend("pip", -270, Pose.Think, 1.35f, -120), Friend("jun", 230, Pose.Shrug, 1.25f, -110)]).Bobs(0, 20, .3f).Bobs(0, 20, 1.3f), Waves(Mood.Day))),
        ("jun", "No. I can see a duck and our bench.",
            View(Place.Park, 1.4f, 0, 60, Pic("scenery/bench", 420, -60, 760), Pic("🦆", 420, 150, 460), Sea(Mood.Day, -210),
                Boat(-480, -240, 900, Friend("jun", -40, Pose.UseATelescope, 1.35f, -110).FacingRight()), Waves(Mood.Day))),
        ("pip surprised", "That's our pond!", View(Place.Park, 1.2f, 200, 40, Sea(Mood.Day, -110),
            Friend("pip", 60, Pose.Shoulders, 1.8f, -560).InAHole(150).Feels(Feeling.Surprised), Friend("jun", -560, Pose.Row, 1.35f, -400), Pic("🦆", 640, -170, 500).Floating(), Waves(Mood.Day, -430))),
        ("jun sad", "But we sailed for three hours!",
            View(Place.Park, Mood.Evening, 1.6f, -200, 60, Flat("pole", 430, -200, 44, 600, "#5A6180", 12), Clock(3, 0, 430, 130, 620), Sea(Mood.Evening, -210),
                Boat(-400, -240, 900, Friend("jun", -40, Pose.Shrug, 1.35f, -110).Feels(Feeling.Sad)), Waves(Mood.Evening))),
        ("pip", "We did. In a circle.", View(Place.Park, Mood.Evening, 1.2f, 0, 40,
            Sea(Mood.Evening, 30),
            // Their foam shows where they have been.
            Stroke("M 330 -90 A 620 170 0 1 0 560 30", 50, "#FFFFFF70").At(0, -200), Stroke("M 330 -90 A 620 170 0 1 0 560 30", 20, "#FFFFFFD0").At(0, -200),
            Friend("jun", 480, Pose.Row, 1, -250), Friend("pip", -420, Pose.Head, 1.7f, -700).Feels(Feeling.Laughs).Floating(), Pic("💫", -420, 300, 260), Waves(Mood.Evening, -430))),
        ("mum", "Welcome home! What did you buy in Japan?",
            View(Place.Park, Mood.Evening, 1.4f, 100, 60, Friend("mum", 470, Pose.Hold, 1.35f, -560, "🥪"), Friend("pip", -600, Pose.Laugh, 1.5f, -520),
            Friend("jun", -120, Pose.Laugh, 1.35f, -500))));
}
