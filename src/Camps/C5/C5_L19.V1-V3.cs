/*
 * Builds a story, a song and a photo wall about a trip with an upside-down map. V1 pairs each
 * spoken line with a scene, V2 does so for each line of the song, and V3 gives each retold
 * question a scene before it is answered and a line and a scene after. The helpers place their
 * pieces from a few numbers, so that one figure or sign can be used at many sizes and places.
 * PipReads also serves the map question in V8, and HoleInTheWall the arrival at a party.
 */
namespace Kestova.Camps;

// To the zoo! Pip knows the way, as soon as she knows where up is.
public sealed partial class C5_L19
{
    /// <summary>
    /// Changes the given node and returns the same one, so it fits into an expression. The angle is
    /// set, not added, so a second call still leaves the map upside down.
    /// </summary>
    static Node Upside(Node map)
    {
        map.Angle = 180;
        return map;
    }

    /// <summary>Pip with her map before her, as she holds it.</summary>
    static Node PipReads(float x, float size, Feeling feeling, Func<Node, Node>? does = null)
    {
        // Height and width follow Pip's size, so the map keeps its place on her: at 1.75f it lies
        // at y -123.5 and is given 446.25 as its size, at 1.45f it is -170.9 and 369.75.
        var map = Upside(Map(x, size * 158 - 400, size * 255));
        // does gets the map when it is already at 180, so Turns(0, ...) sets it upright and
        // Turns(180, ...) puts it upside down again. What does returns is used; without it the map
        // stays as it is. Pip comes first, so the map lies before her.
        return AsOne(Friend("pip", x, Pose.Hold, size, -400).Feels(feeling), does?.Invoke(map) ?? map);
    }

    /// <summary>
    /// In the second row the car stays put while three pictures each move 1900 to the left in the
    /// same time, so their distances hold and the car seems to drive. In the third, the left arrow
    /// leaves at 1.7, just when the right one comes. The duck in Speaks must be written like the
    /// speaker in the list.
    /// </summary>
    public Node V1() => PictureForEachLine.Story(
        [("fox", "Look at my new car, Pip! Let's drive to the zoo.", View(Place.Street, Mood.Day, 1.4f, 0, 50, Street(), Car(60, -420, 1.5f, false, "fox"))),
            ("pip", "Hooray! I have a map.", View(Place.Street, Mood.Day, 1.8f, 200, 50, PipReads(0, 1.75f, Feeling.Happy)))],
        [("pip", "Go straight ahead, Fox!",
            View(Place.Hills, Mood.Day, 1.3f, 0, 50, [.. new (Sprite Picture, float X)[] { ("🌳", 200), ("🌲", 900), ("🏡", 1700) }.Select(t => Pic(t.Picture, t.X, -60, 520).Moves(t.X - 1900, -60, 0, 4)),
                Street(), Car(-60, -420, 1.35f, false, "fox", "pip")])),
            ("fox", "Brum, brum! I like driving.", View(Place.Farm, Mood.Day, 1.7f, 0, 50, Street(-440), Car(-100, -500, 1.9f, false, "fox", "pip").Bobs(0, 20, .2f, .2f).Bobs(0, 20, .8f, .2f)))],
        [("pip", "Turn left here. And now turn right!",
            Ahead(Place.Street, Mood.Day, "lar", Pic("🏫", -600, 230, 520), Pic("🎡", 620, 230, 520), FromBehind(0, -340, .9f).Moves(-30, -340, .2f, .5f).Moves(40, -340, 1.4f, .6f),
                Arrow("M -130 150 Q -150 90 -210 90 H -480", -480, -90, 90).Leaves(1.7f), Arrow("M 130 150 Q 150 90 210 90 H 480", 480, -90, -90).Comes(1.7f))),
            ("fox", "Left … and right. Are you sure, Pip?",
                View(Place.Forest, Mood.Evening, 1.5f, 100, 50, Street(), Car(0, -420, 1.5f, true, "fox", "pip"), Pic("❓", -700, 250, 260).Comes(.3f), Friend("🦉", 760, Pose.Sit, .8f, -60).Meant()))],
        [("🦆", "Quack! This isn't a street. It's my pond!", View(Place.River, Mood.Day, 1.4f, 0, 50, Car(-330, -430, 1.3f, false, "fox", "pip"), Flat("water", 0, -400, 1960, 330, "#5CC4F0", 0), Pic("🦆", 560, -130, 480).Wobbles(8, .2f))),
            ("fox", "Oh! I'm sorry. Turn round, turn round!", View(Place.River, Mood.Day, 1.7f, -200, 50,
                Car(0, -480, 1.6f, true, "fox", "pip").Moves(-160, -480 - Kit.Ground * 1.6f, .3f, 2), Flat("water", 0, -440, 1960, 260, "#5CC4F0", 0), Pic("🦆", 760, -170, 330).Moves(620, -170, .3f, 2)))],
        [("pip", "Stop! Here we are. This is the zoo.", View(Place.Garden, Mood.Day, 1.4f, 0, 50, Pic("🏠", 480, 40, 820), Street(-430), Car(-330, -440, 1.25f, false, "fox", "pip"))),
            ("mum", "The zoo? No, this is your house!", View(Place.Garden, Mood.Day, 1.7f, 100, 50, Pic("🏠", 560, 100, 900), Friend("mum", -130, Pose.Laugh, 1.5f, -470)))],
        [("fox", "Pip! Your map is upside down!", View(Place.Garden, Mood.Day, 1.5f, 0, 50, Friend("fox", -560, Pose.Point, 1.35f, -430).FacingRight().Feels(Feeling.Surprised), PipReads(330, 1.6f, Feeling.Shy))),
            ("pip", "Oh! Then the zoo is here. Or is it there?", View(Place.Garden, Mood.Day, 1.5f, 0, 50, PipReads(-60, 1.75f, Feeling.Shy, map => map.Turns(0, .6f, .8f).Turns(180, 2.2f, .8f)),
                Friend("🐘", 700, Pose.Cheer, .75f, -430)))])
        .Speaks("🦆", with: "mouse");

    // The car hasn't come in by the door.
    static Node HoleInTheWall(float x) => AsOne(
        Cut("M -400 330 L -430 60 L -340 -20 L -370 -190 L -210 -240 L -130 -340 L 40 -290 L 180 -350 L 260 -220 L 390 -180 L 350 -20 L 430 90 L 400 330 Z", 8, "#B5654A").At(x, -20),
        Cut("M -360 330 L -386 70 L -296 0 L -326 -160 L -180 -204 L -110 -296 L 40 -250 L 166 -304 L 226 -186 L 346 -150 L 306 0 L 386 100 L 360 330 Z", 8, "#BFE9FF", "#8FDB78").At(x, -20),
        AsOne(new[] { -380f, -250, 330, 450 }.Select((side, i) => Box(x + side, -400 + i % 2 * 30, 120, 60, 10, "#D9805F", "#B5654A").Turned(i * 23 - 30))));

    // Everybody looks where the song turns.
    public Node V2() => Song("mei", "hopscotch",
        ("Turn to the left and clap, clap, clap!", View(Place.Playground, Mood.Day, 1.5f, -150, 50, TurnedTo(Left, "🐘", -1, Pose.Clap))),
        ("Turn to the right and tap, tap, tap!", View(Place.Playground, Mood.Evening, 1.5f, 150, 50, TurnedTo(Right, "🐄", 1, Pose.Dance))),
        ("Straight ahead, off we go!", GoesAhead(WaySign(StraightAhead, -700))),
        ("Turn round, turn round, and say hello!", Ahead(Place.Street, Mood.Evening, "a", WaySign(TurnRound, -700), Friend("mei", 700, Pose.Wave, 1.2f, -400), FromBehind(0, -290, 1.5f, .9f))));

    /// <summary>
    /// side must be -1 for left or 1 for right, as it mirrors the row: the sign goes to 430 times
    /// side, and the animal stands beyond it at 680. Only an animal on the left gets FacingRight,
    /// to look back at the dancers.
    /// </summary>
    static IEnumerable<Node> TurnedTo(string arrow, string there, int side, Pose dance) =>
    [
        WaySign(arrow, 430 * side),
        side < 0 ? Friend(there, -680, dance, 1.6f, -430).FacingRight() : Friend(there, 680, dance, 1.15f, -430),
        .. new[] { "pip", "fox", "mei" }.Select((who, i) =>
        {
            // With side 1 the three stand at 200, -200 and -600, and with -1 at -200, 200 and 600,
            // so Pip is next to the sign and the others follow away from it.
            var dancer = Friend(who, (i * 400 - 200) * -side, dance, 1.2f, -430).Looks(8 * side);
            dancer.Get<Actor>()!.FacesRight = side > 0;
            return dancer;
        }),
    ];

    /// <summary>It tells which way has led there.</summary>
    static Node WaySign(string arrow, float x, string? then = null) => AsOne(Box(x, -90, 26, 560, 8, "#C5CCDA", "#8C96AC"), Pic(arrow, x, 230, 230), then is null ? null : Pic(then, x, -20, 230));

    /// <summary>
    /// The five retold questions and the five entries belong together by position: the tree goes
    /// with GoesLeft, the red door with GoesRight, so move them in pairs. Pip is in none of the
    /// cars placed here, which the last question builds on.
    /// </summary>
    public Node V3() => PhotoWall("pip", Place.Street, Words.Retold(
            ("", "Look, there's the tree! Where do we turn?"),
            ("", "I can see the red door! Where do we turn?"),
            ("", "We don't turn. Where do we go?"),
            ("", "We must go back. What do we do?"),
            ("", "Pip isn't in the car. What am I doing?")), (GoesLeft(),
        "Left at the tree … and into the river!", View(Place.River, Mood.Day, 1.5f, 100, 50,
            Car(-60, -400, 1.5f, true, "fox"), WaySign(Left, 530), Flat("water", 0, -460, 1980, 420, "#4FB2F2", 0), Pic("🦆", -680, -130, 330), Pic("💦", 800, 60, 260).Comes(.3f))), (GoesRight(),
        "Right at the red door, and there's a party!", View(Place.Party, Mood.Day, 1.5f, 0, 50,
            HoleInTheWall(-420), WaySign(Right, 130), Car(-300, -430, 1.2f, false, "fox"), Friend("bear", 480, Pose.Jump, 1.1f, -330).Feels(Feeling.Surprised), Pic("🎂", 760, -250, 330), new Confetti())), (GoesAhead(),
        "Straight ahead! Stop, there's a cow!", View(Place.Hills, Mood.Day, 1.5f, 100, 50,
            WaySign(StraightAhead, -40), Street(), Car(-420, -430, 1.3f, false, "fox"), Friend("🐄", 480, Pose.Stand, 1.4f, -430))), (GoesRound(),
        "We're back. And who's here? The cow!", View(Place.Street, Mood.Evening, 1.5f, 100, 50,
            WaySign(TurnRound, -10), Street(), Car(420, -430, 1.3f, true, "fox"), Friend("🐄", -460, Pose.Wave, 1.4f, -430).FacingRight())),
        (View(Place.Street, Mood.Day, 1.5f, 100, 50, Street(), Car(0, -430, 1.7f, false, "fox")),
            "Now the cow wants to drive. Run, Fox!", View(Place.Street, Mood.Evening, 1.5f, 0, 50,
                Street(), Car(-300, -430, 1.5f, false, "🐄"), Friend("fox", 600, Pose.Run, 1.1f, -430).FacingRight().Feels(Feeling.Scared))));
}
