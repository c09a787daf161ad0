/*
 * Makes a search on a snowy hill where ten riddles are answered by finding things, while a snowman
 * grows. The count of answers joins it together: it brings the snowman's next piece, the later
 * hours and the riders on the sledge, so the riddles and the pieces must keep their order. Scene,
 * quiz part and closing page are built first and then joined. Snowing comes last, because it walks
 * the finished tree to add snow, night and scarves.
 */
namespace Kestova.Camps;

public sealed partial class C5_L20
{
    // Fox builds a snowman until the northern lights come. A fir lends its hat and scarf, and friends use whatever else is found.
    public Node V8()
    {
        // The snowman stands here, and the carrot, scarf and hat fly to him by the same number, so
        // they still meet when it changes.
        const float x = 130;
        static Node Hill() => SnowyPlaces.Whole("hill at the blue hour");
        // It has a hill of its own because it is also the ground of the closing page. The
        // half-clear box comes after the hill and before the lights, so it darkens only the hill.
        static Node Night() =>
            AsOne(Hill(), Box(0, 0, World.Width, World.Height, 0, "#0A1470B0", "#2A3FA080"), SnowyPlaces.Whole("northern lights"));
        static Node Igloo() => AsOne(Pic("igloo", -825, 50, 340), Pic("warm light", -825, -10, 310));
        // Makes a new piece on each call: one hangs on the fir, another flies off when it's found.
        static Node Worn(string piece, float y) => Piece(piece).At(800, y);
        // One pose for each of the ten riddles, in their order.
        Pose[] plays =
            [Pose.Point, Pose.Cheer, Pose.PointUp, Pose.Clap, Pose.Point, Pose.Cheer, Pose.Dance, Pose.Wave, Pose.Clap, Pose.PointUp];
        var part = new CardQuizPart();
        // Pieces get their index plus 1 as answer. The nose has index 4, so answer 5, and the
        // carrot is the fifth riddle; scarf and hat get 9 and 10, like the last two.
        var scene = part.LooksFor(Place.Meadow,
            [
                SnowyPlaces.Whole("hill at sunset"),
                Hill().With(answer: 4),
                Night().With(answer: 7),
                Igloo(),
                Snowman(x, [Ball("big ball", 0, 62, 135).With(answer: 0), .. pieces.Select((p, i) => Piece(p).With(answer: i + 1))]).Sized(1.1f),
                WithEachQuestion(plays.Select(pose => Friend("fox", -240, pose, .95f).Feels(Feeling.Happy))),
            ],
            [
                Playing("snowman", PictureOf("snowman"), -540, 62, 262, snowman => snowman.Bobs(0, 60, .1f).Bobs(0, 60, .7f)),
                Spot("snowflake", "crisp snowflake", -530, 330, 298, flake => flake.Moves(-385, 20, .1f, .9f).Grows(.05f, 1, .5f).Leaves(1.5f)),
                Playing("sledge",
                    520, 165, 300, 290,
                    Group("waits for more", 520, 165, 0, 0, Pic(Sledge, 0, -75, 300), Riders().With(answer: 3)),
                    Group("slides", 520, 165, 0, 0, FullSledge()).Moves(440, -90, .3f, 1.2f).Grows(1.5f, .3f, 1.2f).Sounds("fx:whoosh", .3f)),
                Spot("skis",
                    490, -205, 200, 240,
                    AsOne(Pic(TheSkis, 490, -195, 230), Oval(490, -305, 210, 56, "#E6F3FC", "#A9CDE8")),
                    Skier("penguin", .6f).At(480, -230).Moves(740, -325, .2f, .8f).Sounds("fx:whoosh", .2f)),
                Spot("ice",
                    Ice, -640, -235, 256,
                    ice => ice.Grows(.3f, .1f, .5f).Moves(-640, -220, .1f, .5f).Leaves(.6f),
                    Friend("panda", -640, Pose.Drink, .52f, -355, holds: "🥤").Feels(Feeling.Yummy)),
                Spot("carrot",
                    770, -255, 210, 210,
                    AsOne(Pic("🥕", 770, -240, 236), Oval(745, -325, 230, 74, "#E6F3FC", "#A9CDE8")),
                    Pic("🥕", 770, -240, 236).Moves(x + 60, 100, .1f, .8f).Leaves(.9f)),
                // Nobody asks for them, so the hat isn't the last thing left.
                Spot("gloves", "🧤", 800, -72, 105),
                Spot("scarf", 800, 40, 170, 130, Worn("scarf", 60), Worn("scarf", 60).Moves(x, 35, .1f, .8f).Leaves(.9f)),
                Spot("hat", 800, 190, 180, 130, Worn("hat", 180), Worn("hat", 180).Moves(x, 205, .1f, .8f).Leaves(.9f)),
            ],
            ("Who has a carrot for a nose? Let's make him a friend!", "snowman"),
            ("It lands on your glove, and it's gone.", "snowflake"),
            ("Three friends can sit on it. Whee!", "sledge"),
            ("It's cold and hard, and it floats in juice.", "ice"),
            ("He needs a nose. Where is the carrot?", "carrot"),
            ("You need two of them, and a hill.", "skis"),
            ("Pull it up the hill, and it carries you down.", "sledge"),
            ("A little snowman is afraid of the sun. Where is he?", "snowman"),
            ("It's long and warm, and it isn't a snake.", "scarf"),
            ("It's tall and black. Now he's ready!", "hat"));
        // One always sees all of the hill.
        scene.Get<Approach>()!.Enough = 1;
        // At replaces the ground height that Snowman has set, so he stands lower and looks nearer.
        var end = Page(Place.Meadow,
            Night(),
            Igloo(),
            Friend("fox", -500, Pose.Cheer, .75f, -290).Feels(Feeling.Surprised),
            Snowman(-70, All()).Sized(1.4f).At(-70, -470),
            Friend("rabbit", 355, Pose.Stand, 1.65f, -690).Feels(Feeling.Yummy).Looks(-10, 0));
        return Snowing(WithCounter(scene, part, end).Ends("fox", "Rabbit, don't eat his nose!"), hour: Mood.Night);
    }
}
