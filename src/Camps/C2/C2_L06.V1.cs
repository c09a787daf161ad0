/*
 * Tells a story in twelve pictures about a vet who visits frightened pets. V1 hands Story a list
 * of pairs, each with spoken lines and the picture that goes with them, and the static methods
 * below build those pictures from a place, actors and props. They share no state: what carries
 * over from one picture to the next, such as the carrot or the swallowed ball, is simply drawn
 * again there.
 */
namespace Kestova.Camps;

// The vet comes, and all are afraid, but one who is still on her way.
public sealed partial class C2_L06
{
    /// <summary>
    /// The vet speaks as "mum", though the pictures show her through Vet. Lines and picture must
    /// move as one pair, and the order matters to the plot: the carrot is found in the ear before
    /// it is eaten, and the bump is seen before the ball comes out.
    /// </summary>
    public Node V1() => Story(
        ([("mum", "Hello! I'm the vet. Where are the pets?")], TheyHide()),
        ([("rabbit", "Quiet, please! We are here.")], BehindTheHedge()),
        ([("mum", "Rabbit, you're first!")], AtTheDoor()),
        ([("rabbit worried", "My ear is so big today!")], TheLargeEar()),
        ([("mum surprised", "There is a carrot in your ear!")], OnTheScreen()),
        ([("rabbit yummy", "Oh! Thank you! Yum, yum!")], SharedWithSnail()),
        ([("mum", "And you, little snake? What's that?")], TheBump()),
        ([("jun surprised", "Oh! That's my ball! It's in the snake!")], OutItComes()),
        ([("mum", "Snail is fine. But where is the turtle?")], ThroughTheTelescope()),
        ([("snail proud", "She's late. She's slow. And I'm quick!")], SnailWins()),
        ([("turtle happy", "Good morning! Here I am!")], UnderTheMoon()),
        ([("mum laughs", "Good morning? It's night, Turtle!")], InHerNightcap()));

    // Ears look out of a hedge, a tail from behind a lamp.
    static Node TheyHide() => View(Place.Street, 1.25f, 160, 40,
        Friend("rabbit", 560, Pose.Stand, 1.1f, -430).InAHole(130).Feels(Feeling.Scared),
        Near("bush", 560, -290, 620),
        Friend(TheSnake, 190, Pose.Stand, .8f, -300),
        Near("street lamp", 130, 60, 900),
        Pic(Snail, 820, -20, 120),
        Pic("🚐", -420, -60, 900),
        Panel("sign", -330, -190, 170, 170, Color.White, Pic("🐾", 0, 0, 125)),
        Vet(-60, Pose.Wave, .85f, -400));

    /// <summary>
    /// Each animal has a bush near its own x, listed after it so that it stands in front: -560 for
    /// the snail, 40 for the rabbit, 620 for the snake.
    /// </summary>
    static Node BehindTheHedge() => View(Place.Garden, 1.8f, -300, 100,
        Friend("rabbit", -60, Pose.Hush, 1.75f, -640).Feels(Feeling.Scared),
        Friend(TheSnake, 560, Pose.Stand, 1.2f, -360).Trembles(),
        Friend("snail", -580, Pose.Stand, 1.6f, -330).Trembles(.5f),
        Near("bush", -560, -420, 900),
        Near("bush", 620, -440, 900),
        Near("bush", 40, -520, 900));

    static Node AtTheDoor() => View(Place.Hospital, 1.2f, 0, 40,
        Friend("rabbit", 480, Pose.Mouth, 1.15f, -420).Trembles().Looks(-8, -2),
        Near("waiting seats", 480, -330, 820),
        Vet(-480, Pose.Beckon, 1.25f, -520).FacingRight().Feels(Feeling.Friendly));

    /// <summary>
    /// The carrot is already to be seen up by the ears, at y 385, while the rabbit only wonders
    /// about a big ear. The next picture explains it.
    /// </summary>
    static Node TheLargeEar() => View(Place.Hospital, 1.9f, 500, 0,
        Friend("rabbit", 60, Pose.Ears, 1.9f, -900).Feels(Feeling.Worried),
        Pic("🥕", 300, 385, 290),
        Friend("🐁", -640, Pose.Stand, 1.3f, -330).FacingRight().Feels(Feeling.Surprised));

    // Light goes through ears, but not through carrots.
    static Node OnTheScreen() => View(Place.Hospital, Mood.Night, 1.3f, -280, 40,
        Box(200, 110, 1000, 800, 40, "#3B4A66", "#26324A"),
        Box(200, 110, 930, 730, 24, "#E8FBFF", "#A9E4F5"),
        ShadowOf(Doing("rabbit", Pose.Stand), 720).At(200, 90),
        Pic("🥕", 265, 350, 190).Wobbles(10, .8f),
        Vet(-620, Pose.Point, 1.25f, -520).FacingRight().Feels(Feeling.Surprised));

    static Node SharedWithSnail() => View(Place.Garden, 1.4f, 200, 60,
        Friend("rabbit", -330, Pose.Eat, 1.5f, -560, "🥕").FacingRight().Feels(Feeling.Yummy),
        Friend("snail", 520, Pose.Eat, 2, -380).Feels(Feeling.Yummy),
        Pic("🥕", 190, -250, 420).Turned(40),
        Near("wildflowers", -820, -430, 600));

    /// <summary>
    /// Takes y before size, while Friend takes size before y: Snake(160, -190, 1.9f) becomes
    /// Friend(TheSnake, 160, Pose.Stand, 1.9f, -190).
    /// </summary>
    static Node Snake(float x, float y, float size) => Friend(TheSnake, x, Pose.Stand, size, y);

    /// <summary>
    /// The bump is a ball laid over the snake, so it has to follow the snake in the list and stay
    /// near its x when either is moved.
    /// </summary>
    static Node TheBump() => View(Place.Hospital, 1.5f, 260, 60,
        Table(160, -360, 1000, 190),
        Snake(160, -190, 1.9f).Feels(Feeling.Shy),
        InTheSnake(Pic("⚽", 190, -90, 250)).Wobbles(8, .8f),
        Pic("🔍", -190, 20, 380),
        Vet(-620, Pose.Hold, 1.4f, -640).FacingRight().Looks(8, 4));

    /// <summary>
    /// Colours the ball green to pass for a bump under the skin. It changes the node it is given
    /// and returns the same one, so the call fits into a list of pieces; a node without a Picture
    /// would fail here.
    /// </summary>
    static Node InTheSnake(Node ball)
    {
        ball.Get<Picture>()!.Color = "#3FCF7C";
        return ball;
    }

    /// <summary>
    /// Two balls act as one: at 3.1 the green one leaves while the plain one appears with a pop.
    /// That one flies up to (150, 330) until 3.6, and only then drops towards Jun, who changes pose
    /// at 3.4. Shift these times together, or the swap shows.
    /// </summary>
    static Node OutItComes() => View(Place.Hospital, 1.2f, -190, 40,
        Snake(-360, -400, 1.7f).Feels(Feeling.Laughs),
        InTheSnake(Pic("⚽", -333, -310, 224)).Wobbles(8, .8f).Leaves(3.1f),
        Pic("⚽", -120, 10, 260).Appears(3.1f).Moves(150, 330, 3.1f, .5f).Moves(330, 150, 3.6f, .3f).Sounds("fx:pop", 3.1f),
        Friend("jun", 420, Pose.Point, 1.2f, -520).Feels(Feeling.Surprised).Does(Pose.Ears, 3.4f));

    // Far away somebody comes along the road.
    static Node ThroughTheTelescope() => Page(Place.Paper,
        Box(0, 0, 1960, 1120, 0, "#1B2036", "#0F1326"),
        Group("lens", 0, 40, 1000, 1000, new Shape { Oval = true }, new Mask { Radius = 500 },
            Landscape(new(Place.Mountains, Mood.Evening), 1.1f, 0, 50),
            Friend(Turtle, 160, Pose.Stand, .9f, -250).Moves(100, -250, 0, 4)),
        Group("rim", 0, 40, 1060, 1060, new Shape { Oval = true, Color = Color.Clear, Border = 46, BorderColor = "#E0A93B", Touchable = false }));

    /// <summary>
    /// The flag hangs midway between the posts at 480 and 820. The snail sets off at once and gets
    /// only from -300 to -40, so she is still on her way to the finish when she stops.
    /// </summary>
    static Node SnailWins() => View(Place.Park, Mood.Evening, 1.3f, 0, 60,
        Box(480, -80, 24, 540, 10, "#F4F6FB", "#B9C3D6"),
        Box(820, -80, 24, 540, 10, "#F4F6FB", "#B9C3D6"),
        Pic("🏁", 650, 30, 420),
        Friend("snail", -300, Pose.Cheer, 3, -400).Feels(Feeling.Proud).Moves(-40, -400, 0, 3),
        Pic("💨", -740, -180, 300));

    /// <summary>
    /// Turtle walks from 300 to 60, away from the lamp and her suitcase, which stay behind her on
    /// the right.
    /// </summary>
    static Node UnderTheMoon() => View(Place.Street, Mood.Night, 1.3f, -260, 60,
        Pic("🌕", -460, 300, 260),
        Near("street lamp", 560, 60, 900),
        Pic("soft light", 560, 240, 900),
        Friend(Turtle, 300, Pose.Wave, 1.7f, -400).Feels(Feeling.Happy).Moves(60, -400, 0, 2.5f),
        Pic("🧳", 620, -270, 260));

    static Node InHerNightcap() => View(Place.Street, Mood.Night, 1.7f, 300, 100,
        Vet(-330, Pose.Laugh, 1.35f, -560).FacingRight().Wears("nightcap", 0),
        Pic("🏮", -640, -40, 260),
        Friend(Turtle, 420, Pose.Wave, 1.5f, -420).Feels(Feeling.Surprised),
        Friend("rabbit", 760, Pose.Stand, .8f, -400).Feels(Feeling.Asleep));
}
