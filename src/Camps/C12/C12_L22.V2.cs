/*
 * Replays the mountain story as a home film and asks four questions about it. V2 builds the quiz
 * with Among, sets the two extra pictures on the same part, hangs them into the quiz and passes
 * the film's frames to After. Filmed puts the corners of a viewfinder and a red light over any
 * scene, and most frames of the film go through it. Raining and Munching serve both the quiz and
 * the film, so a change to either shows in both. FrontDoor draws the hut's wall from -1000 to the
 * given corner, with doors and windows laid over it.
 */
namespace Kestova.Camps;

// What happened is played once more for Grandma, and she tells what she was doing meanwhile.
public sealed partial class C12_L22
{
    // Whatever stands about is the mountain.
    static Node Filmed(Place place, Mood hour, params IEnumerable<IPiece?> with) => View(place, hour, 1.5f,
    [
        .. with,
        .. new[] { (-900f, 0), (900, 270), (900, 180), (-900, 90) }.Select((corner, i) => Stroke("M 0 120 V 0 H 120", 14, Color.White).At(corner.Item1, i < 2 ? 350 : -350).Turned(corner.Item2)),
        Oval(590, 474, 46, 46, Color.Red).Shining(), Text("Film", 60, 700, 470, 200, color: Color.White, weight: 800),
    ]);

    // A board leans on a chest, and down he goes.
    static Node OnTheBoard() => AsOne(
        Pic("chest-of-drawers", -740, -170, 520),
        Plank(65, -165, 1500, 60).Turned(-18),
        Group("sledge", -130, -90, 0, 0,
            Friend("panda", 0, Pose.Lie, 1.4f, 20).Feels(Feeling.Laughs).Floating(),
            Friend("mouse", 20, Pose.SitOnTheGround, .85f, 270).Feels(Feeling.Laughs).Floating()).Turned(-18).Moves(60, -152, .3f, 2));

    // Owl is the cloud.
    static Node Raining(Pose runs, Pose comes) => Filmed(Place.Garden, Mood.Day,
        Rock(-700, -70, 480, 460), Friend("owl", -700, Pose.Hold, 1.1f, -100, "watering-can"),
        Friend("bear", 640, comes, 1, -400).Moves(440, -400, .1f, 4), Friend("mouse", -20, runs, 1.35f, -400).Moves(-220, -400, .1f, 4),
        AsOne(new[] { (-470f, 210f), (-400, 150), (-330, 230), (-380, 40), (-300, 100), (-430, -60) }.Select(drop => Pic("💧", drop.Item1, drop.Item2, 100).Moves(drop.Item1 + 60, drop.Item2 - 190, .1f, .8f))));

    // One finger of it is in his mouth.
    static Node Munching(float x, float size) => Friend("bear", x, Pose.Shoulders, size, -400).Feels(Feeling.Chews).Behind(Pic("🧤", 0, 0, 0), .5f, .6f);

    // The front of the hut, so near that only its door is seen. Behind its corner are the mountains.
    static Node FrontDoor(Mood hour, float corner, params IEnumerable<IPiece?> with) => Heights(hour, 0,
    [
        Box(corner / 2 - 500, 140, corner + 1000, 920, 0, "#9A6338", "#774826"), AsOne(Enumerable.Range(0, 6).Select(i => Box(corner / 2 - 500, 470 - i * 140, corner + 1000, 10, 4, "#5F3A1E"))),
        AsOne(Enumerable.Range(0, 6).Select(i => Oval(corner, 400 - i * 140, 90, 130, "#D9A066", "#B97B4B"))), Rock(-200, -310, 3600), .. with,
    ]);

    // Whoever is inside looks out.
    static Node LitWindow(float x, params IEnumerable<IPiece?> inside) => Window(x, 130, 380, 320, "#5F3A1E", [.. inside, Box(0, 0, 20, 320, 0, "#5F3A1E")]);

    // It is open, and somebody is in it.
    static Node OpenDoor(float x, params IEnumerable<IPiece?> behind) => AsOne(Near("open door", x, -10, 860), Group("behind the door", x - 6, 12, 254, 694, [new Mask(), .. behind]));

    /// <summary>
    /// One glowing thing to choose, and its name is what the question's answer is compared with by
    /// eye, so keep the two texts alike. The field is 520 wide; with the three set 600 apart, a gap
    /// of 80 stays between neighbors.
    /// </summary>
    static Node Shining(string name, Sprite look, float x)
    {
        // The glow grows with the picture, 1.7 times its size: 646 around 380, and 884 around 520.
        // It comes first so that it lies behind the picture.
        Node Lit(float size) => AsOne(Pic(Lamplight, x, 20, size * 1.7f).Shining(), Pic(look, x, 20, size).Shining());
        return Spot(name, x, 20, 520, 560, Lit(380), Lit(520));
    }

    /// <summary>
    /// Puts together the quiz, its two pictures of the hut and the five frames of the film. The
    /// questions repeat what the film's frames tell, so a change to the plot has to be made in
    /// both.
    /// </summary>
    public Node V2()
    {
        // One object is used throughout: Among receives it first, and its word and whole are
        // filled in afterwards.
        var part = new C12_L22_V2();
        // Each question names its answer, and that text must be the name of one of the things in
        // its picture, capitals included: "rain", "eating", "the hut", "Panda". Then adds a
        // further picture, and the question about the hut does without. Fog comes last in its
        // lists so that it lies in front of the bears. At -330 its clouds have their centers
        // between -460 and -660, low enough to leave the three bears to be seen.
        var quiz = Among(part, Place.Meadow, "mei",
            new QuestionPage("What began while they were walking?", "rain",
                View(Place.Garden, Mood.Day, 1.5f,
                    Spot("rain", -520, 250, 420, 420, Pic("🌧️", -520, 250, 420)), Other("snow", "🌨️", 0, 250, 420), Other("a rainbow", Rainbow, 520, 250, 420),
                    Friend("mouse", -260, Pose.Walk, 1, -400).FacingRight(), Friend("bear", 260, Pose.Walk, .8f, -400).FacingRight()),
                "It began to rain, and it didn't say sorry.")
                .Then(Raining(Pose.Run, Pose.Shelter)),
            new QuestionPage("One bear in the fog was hungry. What was he doing?", "eating",
                Heights(Mood.Evening, 200, [
                    Spot("taking a photo", -600, -20, 480, 760, Friend("bear", -600, Pose.TakeAPhoto, 1.3f, -400)),
                    Spot("singing", 0, -20, 480, 760, Friend("bear", 0, Pose.PlayTheGuitar, 1.3f, -400)),
                    Spot("eating", 600, -20, 480, 760, Munching(600, 1.3f)), .. Fog(-330)]), "He was eating, but he didn't see what.")
                .Then(Heights(Mood.Evening, -300, [Friend("bear", -60, Pose.Hold, 1.6f, -480, Bitten).Feels(Feeling.Surprised), .. Fog(-330)])),
            new QuestionPage("It was shining in the dark, and it had a window. What was it?", "the hut",
                Heights(Mood.Night, 0, Shining("the moon", "🌕", -600), Shining("the hut", Hut, 0), Shining("a lantern", "🏮", 600)),
                "They all ran in. Only their shoes stayed outside."),
            new QuestionPage("Mouse was sitting on a sledge. Who was the sledge?", "Panda",
                View(Place.Snow, Mood.Day, 1.5f,
                    Stroke("M -1000 330 Q -800 330 -640 395 M -1000 380 Q -820 380 -700 440", 22, "#AFC8E4"), Friend("mouse", -680, Pose.SitOnTheGround, 1.15f, -400).Feels(Feeling.Laughs),
                    Spot("Bear", -230, -60, 400, 700, Friend("bear", -230, Pose.Stand, 1.2f, -400)),
                    Spot("Panda", 230, -60, 400, 700, Friend("panda", 230, Pose.Stand, 1.25f, -400)),
                    Spot("Mei", 690, -60, 400, 700, Friend("mei", 690, Pose.Stand, 1.2f, -400))), "Now he's parked beside the other sledges.")
                .Then(View(Place.Snow, Mood.Evening, 1.6f, Pic("🛷", -740, -220, 400), Pic("🛷", -310, -220, 400), Friend("panda", 190, Pose.Lie, 1.1f, -400).Feels(Feeling.Content), Friend("mouse", 770, Pose.Clap, 1.3f, -400))));
        // What stands in the doorway is placed from the doorway's own middle, not from the
        // scene's. The light fills the opening of 254 by 694 exactly, and the dog at -345 stands
        // just above its lower edge at -347. The wall ends at 780.
        part.word = Later(FrontDoor(Mood.Night, 780, OpenDoor(-60, Box(0, 0, 254, 694, 0, "#FFE9A8", "#FFD27A"), Rescuer(0, size: 1.05f).At(20, -345)), LitWindow(480), Text("the hut", 170, -600, 230, 700, color: Color.White, weight: 800)));
        // Four pairs of shoes, 330 apart, the second of each pair 100 to the right and 60 lower.
        // Adding .32 of the size lifts big shoes more than small ones, 400 to -202 and 200 to
        // -266, so that their soles stand on one line. Bear and mouse are placed from the middle
        // of the window.
        part.whole = Later(FrontDoor(Mood.Night, 900, Near("door", -660, 20, 860), LitWindow(230, Friend("bear", -96, Pose.Laugh, .62f, -290), Friend("mouse", 100, Pose.Cheer, .75f, -290)),
            AsOne(new[] { ("👞", 400f), ("👟", 310), ("🥾", 360), ("👟", 200) }.Select((shoe, i) => AsOne(Pic(shoe.Item1, -280 + i * 330, -330 + shoe.Item2 * .32f, shoe.Item2), Pic(shoe.Item1, -180 + i * 330, -390 + shoe.Item2 * .32f, shoe.Item2))))));
        // Both pictures must be set before this line, since With takes them as they are now. In
        // the film Raining gets Walk twice, where the quiz has them run for shelter.
        return quiz.With(part.word, part.whole)
            .After(
                ([("mei", "Let's make a film for Grandma: what happened yesterday!")],
                    View(Place.Meadow, Mood.Day, 1.5f, Friend("mei", -420, Pose.TakeAPhoto, 1.5f, -400), Rescuer(180, Pose.Comb, 1.4f).At(180, -400), Friend("mouse", 660, Pose.Hold, 1.5f, -400, "🎬"))),
                ([("mouse", "We were walking when it began to rain.")],
                    Raining(Pose.Walk, Pose.Walk)),
                ([("bear tired", "I was eating when the fog came. I ate a glove.")],
                    Filmed(Place.Kitchen, Mood.Night, [Cooker(560), Pic(Soup, 560, 60, 560), Munching(-180, 1.6f), .. Fog(-350)])),
                ([("panda proud", "And I was a sledge.")], Filmed(Place.LivingRoom, Mood.Day, OnTheBoard())),
                ([("mei", "At last we saw the light of the hut.")],
                    // He has a costume of cardboard.
                    Filmed(Place.Garden, Mood.Night, Pic(Lamplight, 330, 0, 1300).Shining(), Rescuer(330, Pose.Stand, 1.45f).At(330, -340), Pic(Hut, 330, -150, 860).Floating(), Friend("mei", -460, Pose.Point, 1.4f, -400).FacingRight())));
    }

    /// <summary>
    /// The body is drawn first, from -415 up to -165, and the oven's window ends at -260. That
    /// leaves a strip above it for the four knobs at -205. They are 100 apart and even around x:
    /// for 560 they stand at 410, 510, 610 and 710.
    /// </summary>
    static Node Cooker(float x) => AsOne(Box(x, -290, 520, 250, 24, "#FFFFFF", "#C9D3E3"), Box(x, -325, 380, 130, 20, "#39435C"), AsOne(Enumerable.Range(0, 4).Select(i => Oval(x - 150 + i * 100, -205, 40, 40, "#E5484D"))));
}
