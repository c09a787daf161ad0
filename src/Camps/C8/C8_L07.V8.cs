/*
 * Builds a round of ten gap sentences about an ant, a cricket and their friends, followed by a
 * closing party picture. Each sentence comes as a tuple: the line with its answer in square
 * brackets, a string of other words, a picture for before the answer and one for after it. Board
 * creates the scene around a single C8_L07_V8 part and hands that same part to the lambda, which
 * passes the tuples on to Written. The finished scene then goes to WithCounter together with the
 * part and the closing view, and Ends adds the owl's last line.
 */
namespace Kestova.Camps;

// Another year, and this time the child hands them what they need.
public sealed partial class C8_L07
{
    /// <summary>
    /// The interpolated text becomes a Sprite through an implicit conversion, so Needed("soup")
    /// returns the Sprite made from "to have soup".
    /// </summary>
    static Sprite Needed(string word) => $"to have {word}";

    /// <summary>
    /// The ten spoken lines in right_clip follow the order of the ten sentences: "She gave him two
    /// bowls." is fourth, like the soup sentence. When a sentence is added, removed or moved, do
    /// the same with its spoken line, or the two lists drift apart.
    /// </summary>
    public Node V8()
    {
        // Positions in paths such as the owl's branch count y downwards, while Box, Pic and Friend
        // count it upwards. The branch passes x 0 at a path y of about 250, so its middle lies
        // near -250 and the owl's y of -215 puts her on its upper edge. In the cake picture the
        // friends stand at -800 + i * 295, which gives -800, -505, -210, 85 and 380: five of them
        // for the five pieces, with Grandma apart at 780.
        var scene = Board(Place.Snow, new C8_L07_V8
        {
            right_clip = Spoken(
            [
                "They worked, and he sang to the corn.",
                "Their song had a hundred verses.",
                "He slept, and the wind was rude.",
                "She gave him two bowls.",
                "\"Come in,\" she said, \"and close the door.\"",
                "\"Tomorrow,\" he says. Or next year.",
                "They sang in the rain.",
                "She worked like an ant.",
                "An owl sleeps in the daytime.",
                "She gave us one each.",
            ]),
        }, part => Written(part, true,
            ("So much corn! They both [worked] in the field.", "slept sang said",
                Page(Place.Farm, Ant(-730, Pose.Hold, 1.15f, "🌽"), Cricket(-250, Pose.Hold, 1.05f, "🌽").Feels(Feeling.Happy)),
                Page(Place.Farm, Ant(-420, Pose.Dig, 1.5f).Feels(Feeling.Effort), Cricket(560, Pose.Dig, 1.05f).Feels(Feeling.Tired), Pic("🌽", 60, -130, 420).Comes(.3f))),
            ("They had a new song. They [sang] for the flowers.", "slept worked said",
                Page(Place.Hills, Mood.Evening, Cricket(-770, Pose.Stand, 1), Ant(-460, Pose.Stand, 1.2f), Pic("🌷", -190, -200, 300)),
                Page(Place.Hills, Mood.Evening, Cricket(-560, Pose.Sing, 1.1f), Ant(-130, Pose.Sing, 1.35f), Pic("🌷", 330, -60, 620).Rocks(14), Pic("🌷", 700, -60, 620).Rocks(-14))),
            ("Good night, cricket! He [slept] under a leaf.", "sang worked gave",
                Page(Place.Forest, Mood.Evening, Cricket(-610, Pose.Stand, 1.08f), Pic("🍁", -250, -150, 420)),
                Page(Place.Forest, Mood.Night, Cricket(0, Pose.Lie, 1.08f).Feels(Feeling.Asleep), Leaf(0, 1.08f), Pic("💤", -480, 160, 260).Comes(.2f))),
            ("It snowed, and the ant [gave] him soup again.", "sang slept lazy",
                Page(Place.Snow, Ant(-700, Pose.Hold, 1.25f, Soup), Cricket(-270, Pose.Beg, 1.15f).Feels(Feeling.Hungry)),
                Page(Place.Snow, Ant(-430, Pose.Clap, 1.5f), Cricket(260, Pose.Hold, 1.25f, Soup).Feels(Feeling.Happy))),
            ("\"You're late!\" [said] the ant.", "lazy gave slept",
                Page(Place.Street, Mood.Night | Mood.Snow, House(-500), Pic("scenery/open door", -260, 0, 720), Ant(1, Pose.Point, 1.2f).At(-270, Ground).Shining().Feels(Feeling.Angry), Cricket(-705, Pose.Stand, 1.05f).FacingRight().Feels(Feeling.Shy)),
                Page(Place.LivingRoom, Ant(-430, Pose.Point, 1.5f).FacingRight(), Speaks("You're late!", 30, 320, 470), Cricket(570, Pose.Shrug, 1.05f).Feels(Feeling.Shy))),
            ("Spiders live on Bear's spade. He's [lazy].", "busy hungry said",
                Page(Place.Garden, Friend("bear", -620, Pose.SitOnTheGround, 1.35f), Pic("spade", -170, -50, 560), Pic("🕸️", -170, -10, 330), Pic("🕷️", -190, 10, 150)),
                Page(Place.Garden, Hammock(-260, -60, 860, Feeling.Asleep), Pic("spade", 560, -20, 640), Pic("🕸️", 560, 20, 400),
                    Pic("🕷️", 540, 250, 280).Moves(540, 60, .1f, 1))),
            ("Nobody had a quiet night: the frogs [sang].", "slept gave lazy",
                // They sit on both sides of Panda's pillow.
                Page(Place.Bedroom, Mood.Night, Friend("panda", -510, Pose.SitOnTheGround, 1.1f).Feels(Feeling.Tired), Friend("🐾🐸", -830, Pose.Sit, .8f), Friend("🐾🐸", -195, Pose.Sit, .8f)),
                Page(Place.Bedroom, Mood.Night, Friend("panda", 0, Pose.Ears, 1.25f).Feels(Feeling.Angry), Friend("🐾🐸", -560, Pose.Cheer, 1.35f).Hops(), Friend("🐾🐸", 560, Pose.Cheer, 1.35f).Hops(.3f), Pic("🎶", 280, 330, 230).Comes(.2f))),
            ("Her hands were covered in earth. She [worked] in the garden.", "slept sang said",
                Page(Place.Garden, Friend("pip", -440, Pose.Hold, 1.65f, holds: Earth).Dressed(hands: "#7A5230").Feels(Feeling.Tired)),
                Page(Place.Garden, Friend("pip", -430, Pose.Dig, 1.6f), Pic("🌳", 330, 30, 800).Comes(.3f))),
            ("Nobody heard the owl all day. She [slept].", "sang gave said",
                Page(Place.Forest, Pic("🌳", -420, 20, 860)),
                Page(Place.Forest, Box(-560, 20, 300, 1100, 40, "#A87550", "#7A4E36"), Stroke("M -560 330 C -330 220 -60 290 420 210", 96, "#A87550", "#7A4E36"),
                    Pic("scenery/bush", -560, 420, 900), Pic("🌿", 450, -160, 300), Friend("owl", 0, Pose.Stand, 1.15f, -215, wears: "nightcap").Feels(Feeling.Asleep).Meant(), Pic("💤", 400, 300, 280).Comes(.2f))),
            ("Grandma cut the cake, and [gave] us five pieces.", "sang slept lazy",
                Page(Place.Party, Friend("grandma", -690, Pose.Stand, 1.05f), Pic("🎂", -285, -140, 420)),
                Page(Place.Party, [.. new[] { "mouse", "jun", "pip", "mei", "panda" }.Select((who, i) => Friend(who, -800 + i * 295, Pose.Hold, who == "mouse" ? 1.2f : 1, holds: "🍰")), Friend("grandma", 780, Pose.Eat, 1.05f, holds: "🍰").Feels(Feeling.Yummy)]))));
        // The part was created inside the Board call and has no variable of its own here, so it is
        // fetched back from the scene by type. The null-forgiving mark relies on Board having
        // built the scene with that part. The armchair and the owl share x 10, so move them
        // together to keep her in her seat.
        return WithCounter(scene, scene.Get<C8_L07_V8>()!, View(Place.LivingRoom, Mood.Night | Mood.Snow, 1.3f, 0, 60,
            Friend("bear", -300, Pose.Dance, 1.1f, -330),
            Friend("mouse", 330, Pose.Dance, 1.2f, -330),
            Cricket(-690, Pose.PlayTheGuitar, 1.1f, y: -430),
            Ant(680, Pose.Dance, 1.25f, y: -430),
            Pic("armchair", 10, -190, 640), Friend("owl", 10, Pose.Eat, 1.15f, -330, Soup).Wears(Clothes.Scarf),
            Pic("🎶", -330, 390, 180).Comes(.5f))).Ends("owl", "It's warm in here, and I'm not cold any more!");
    }
}
