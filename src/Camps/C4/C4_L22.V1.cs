/*
 * Tells the story of Rabbit looking for her own door, and holds the scenery which the quizzes of
 * the same class use as well. Hall, Floors, Stairs, Door and Lamp build nodes from plain numbers
 * and keep no state, so they can be called in any order and as often as needed. Their measures are
 * tied to the constants Above and Step: who moves a floor or a step must move the constant, or
 * feet will hang in the air. V1 puts these pieces together into pages of two spoken lines each.
 */
namespace Kestova.Camps;

// A house full of neighbours, and one of them is much too heavy for it.
public sealed partial class C4_L22
{
    /// <summary>
    /// Feet upstairs stand here. The plank in Floors has its middle at 68 and is 56 high, so its
    /// top is at 96, and the feet are 4 below that edge.
    /// </summary>
    const float Above = 92;

    /// <summary>A hall from nearer, with doors at its wall. Each has its own hour, and what its neighbours have put there.</summary>
    static Node Hall(string wall, float zoom, params IEnumerable<IPiece?> with)
    {
        // The wall's colour chooses the light and the two things at the sides, so a hall is known
        // again by its colour. Peach has no case of its own and takes the last one, as would a new
        // colour. The cases need the colours to be constants, and no two of them may be equal.
        var (light, left, right) = wall switch
        {
            Green => ("#FFFFFF00", "🌵", "🎸"),
            Purple => ("#2B2F8A66", "📚", "🔭"),
            Yellow => ("#FF9A3C30", "🌻", "🧺"),
            Mint => ("#FFFFFF00", "🔧", "📺"),
            Blue => ("#FFFFFF00", "🪴", "🚲"),
            _ => ("#FF7A5A2C", "🧸", "☂️"),
        };
        // The order is from back to front: wall, things at the sides, light, lamps and then what
        // the caller brings, so the light doesn't tint the figures. Only the wall is sized by
        // zoom. Doors and friends keep the places and sizes given by the caller, however near the
        // hall is.
        return new Node("page")
        {
            With =
            {
                AsOne(Doors.Hall(wall)).Sized(zoom),
                Pic(left, -850, -250, 330), Pic(right, 850, -250, 330),
                Flat("light", 0, 0, 1924, 1084, light, 0),
                AsOne(SideBySide(2, 1640).Select(x => AsOne(Pic("soft light", x, 330, 760), Pic("🏮", x, 390, 210)))),
                with,
            },
        }.Fill();
    }

    // The walls of the halls.
    const string Peach = "#FFE9D2", Blue = "#DDEBFF", Purple = "#E6DEFF", Mint = "#D8F3E2", Yellow = "#FFF1C9", Green = "#E2F2D8";

    /// <summary>They lead far up, with a red carpet and a rail. The first step is at <see cref="Step"/>.</summary>
    static Node Stairs() => AsOne(
        AsOne(Enumerable.Range(0, 5).Select(i => Flat("step", 360 + i * 190, -330 + i * 170, 1200, 172, i % 2 == 0 ? "#C98E5C" : "#B97B4B", 10))),
        AsOne(Enumerable.Range(0, 5).Select(i => AsOne(Box(470 + i * 190, -248 + i * 170, 1100, 18, 6, "#F26A6A", "#C94455"), Box(-200 + i * 190, -110 + i * 170, 20, 270, 8, "#FFF6E8", "#E3CDB2")))),
        Cord("#FFF6E8", 30, new(-230, -5), new(600, 738)));

    /// <summary>
    /// Top of the first step: its middle is at -330 and it is 172 high, so -330 + 86 = -244. Each
    /// further step is 170 higher and 190 more to the right.
    /// </summary>
    const float Step = -244;

    /// <summary>
    /// The middle is at 30 for each size. An open door that takes the place of this one needs the
    /// same x, height and size, or it seems to jump; V6 does so with the green door at -330 and
    /// 980.
    /// </summary>
    static Node Door(string colour, float x, float size = 960) => Pic($"{colour} door", x, 30, size).Floating();

    /// <summary>Two rooms without their front wall, one above the other: feet stand at <see cref="Above"/> and at <see cref="Foot"/>.</summary>
    static Node Floors(Backdrop upper, Backdrop lower, params IEnumerable<IPiece?> with) => new Node("page")
    {
        With =
        {
            Group("room", 0, -250, 1924, 600, new Mask(), Landscape(lower, 1.02f, 0, 230)),
            Group("room", 0, 320, 1924, 480, new Mask(), Landscape(upper, 1.02f, 0, 130)),
            Plank(0, 68, 1960, 56),
            with,
        },
    }.Fill();

    /// <summary>
    /// Hangs from the ceiling of the lower room and swings when somebody is wild upstairs. V4 gives
    /// 10 for dancing and 24 for the elephant.
    /// </summary>
    static Node Lamp(float angle)
    {
        // The next line sets the pivot to the top edge and hangs that edge at 60, within the
        // plank. Without it the lamp would turn about its middle, and its upper end would swing
        // away from the ceiling.
        var lamp = Pic("hanging lamp", 0, -70, 300);
        (lamp.Pivot, lamp.Position) = (new(.5f, 1), new(0, 60));
        // Each swing starts when the one before it ends: .1 + .3 = .4, then .9, 1.4 and 1.9, and
        // at 2.3 the lamp is straight again. If one length is changed, the later starts must be
        // moved, too. An angle of 0 gives a lamp without any movement.
        return angle == 0 ? lamp : lamp.Turns(angle, .1f, .3f).Turns(-angle, .4f, .5f).Turns(angle, .9f, .5f).Turns(-angle, 1.4f, .5f).Turns(0, 1.9f, .4f);
    }

    /// <summary>
    /// Each group is a pair of lines, mostly a knock and its answer, and each line has its speaker
    /// and its picture. Blue, green and orange are the wrong doors, and each is in a hall of
    /// another colour. The yellow one with the carrot is Rabbit's, and V8 asks about it again. In
    /// the view of the whole house the first five colours are the upper row at 345 and the other
    /// five the lower row at -80.
    /// </summary>
    public Node V1() => PictureForEachLine.Story(
        [
            ("rabbit", "Look, Snail! This is my new home.", View(Place.Street, 1.1f, 0, 50, Pic("🏢", 400, 60, 960), Friend("rabbit", -560, Pose.Hold, 1.2f, NearFeet, "📦").FacingRight(), Friend("snail", -170, Pose.Stand, 1, NearFeet).FacingRight())),
            ("snail", "What a big house! Which door is yours?", new Node("page") { With = { Box(0, 0, 1924, 1084, 0, "#FFF6E8", "#FFE9CF"),
                AsOne(new[] { "red", "blue", "green", "orange", "purple", "white", "pink", "red", "blue", "green" }.Select((colour, i) => Pic($"{colour} door", -760 + i % 5 * 380, i < 5 ? 345 : -80, 360))),
                // The upper ones have a gallery.
                Plank(0, 150, 1960, 40), AsOne(SideBySide(16, 122).Select(x => Box(x, 212, 16, 100, 6, "#FFFFFF", "#D9CFC2"))), Box(0, 264, 1960, 20, 8, "#FFFFFF", "#E3D9CB"), Flat("floor", 0, -470, 1924, 190, "#D9A878", 0),
                Friend("snail", -120, Pose.Eyes, .9f, -380).Feels(Feeling.Surprised).FacingRight() } }.Fill()),
        ],
        [
            ("rabbit", "I don't know! I think it's upstairs. Let's take the lift.",
                Hall(Blue, 1.2f, Pic(OpenLift, 230, 40, 960), Friend("rabbit", 230, Pose.Point, 1.15f, -400), Friend("snail", -480, Pose.Stand, 1.1f, NearFeet).FacingRight())),
            ("snail", "I'll take the stairs. See you tomorrow!", Hall(Blue, 1.7f, Stairs(), Friend("snail", -520, Pose.Stand, 1.45f, NearFeet).FacingRight().Moves(-440, NearFeet, .2f, 4))),
        ],
        [
            ("rabbit", "Knock, knock! Is this my door?", Hall(Peach, 1.3f, Door("blue", 330), Friend("rabbit", -160, Pose.Knock, 1.35f, NearFeet).AtIt().FacingRight().Sounds("fx:knock", .1f).Sounds("fx:knock", .4f))),
            ("bear", "No! I'm in the bath!", View(Place.Bathroom, 1.5f, 0, 50, Friend("bear", 60, Pose.Head, 1.3f, -330).Wears(Clothes.Bathing).Feels(Feeling.Surprised),
                Near("long bath", 60, -200, 1050), Pic("🫧", -480, 230, 300), Pic("🫧", 620, 170, 260)).Bare(Furnishing.Bath)),
        ],
        [
            ("rabbit", "Knock, knock! Is this my door?", Hall(Purple, 1.6f, Door("green", -360, 1050), Friend("rabbit", 200, Pose.Knock, 1.45f, -470).AtIt().Sounds("fx:knock", .1f).Sounds("fx:knock", .4f))),
            ("owl", "No! It's daytime, and I want to sleep.",
                View(Place.Bedroom, 1.3f, 100, 50, Plank(60, -40, 900, 560), Box(60, -90, 760, 300, 110, Color.White, "#DCE6F5"),
                    Friend("owl", 60, Pose.Think, 1.25f, -330, wears: "nightcap").InAHole().Wears(Clothes.Pyjamas).Feels(Feeling.Tired), Duvet(60, -330, 960, 300, "#7DB8FF"), Pic("☀️", -560, 230, 130)).Bare(Furnishing.Bed)),
        ],
        [
            ("rabbit", "Now downstairs! Knock, knock!", Hall(Mint, 1.2f, Door("orange", 420),
                Friend("rabbit", -60, Pose.Knock, 1.25f, NearFeet).AtIt().FacingRight().Sounds("fx:knock", .1f).Sounds("fx:knock", .4f), Friend("snail", -700, Pose.Stand, .8f, NearFeet).FacingRight())),
            ("robot", "Hello, neighbour! Do you want to dance? Beep!",
                View(new Backdrop(Place.LivingRoom, Mood.Evening), 1.4f, 200, 50, Friend("robot", -260, Pose.Dance, 1.45f, NearFeet), Friend("rabbit", 400, Pose.Dance, 1.3f, NearFeet), Pic("🎶", 60, 380, 200).Comes(.3f))),
        ],
        [
            ("snail", "Rabbit! Here is your door. There is a carrot on it!", Hall(Yellow, 1.4f, Door("yellow", 230, 1020), Pic("🥕", 230, 250, 260), Friend("snail", -330, Pose.Cheer, 1.3f, NearFeet).FacingRight())),
            ("rabbit", "Oh, Snail! You are slow, but you are clever.",
                Hall(Yellow, 1.9f, Door("yellow", 700, 1200), Friend("rabbit", -330, Pose.Kneel, 1.5f, -480), Friend("snail", 230, Pose.Wave, 1.4f, NearFeet), Pic("❤️", -30, 370, 190).Comes(.3f))),
        ]);
}
