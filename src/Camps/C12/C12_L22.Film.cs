/*
 * Builds two picture quizzes, V2 about the walk in the mountains and V7 about Grandma's day, each
 * followed by a told story. Both hand a part and its question pages to Among, and then add the
 * story with After. The text of the right answer must equal the name of a Spot in the same
 * picture. Filmed puts the camera's frame over a scene, and the other helpers draw furniture and
 * weather that several scenes share. Later pieces lie over earlier ones; positions count upwards,
 * while the y of path data counts downwards.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// What happened is played once more for Grandma, and she tells what she was doing meanwhile.
public sealed partial class C12_L22
{
    // Whatever stands about is the mountain.
    static Node Filmed(Place place, Mood hour, params IEnumerable<IPiece?> with) => View(place, 1.5f, hour,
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
        Rock(-700, -70, 480, 460), Friend("owl", -700, Pose.Hold, 1.1f, -100, "watering-can").Floating(),
        Friend("bear", 640, comes, 1, -400).Moves(440, -400, .1f, 4), Friend("mouse", -20, runs, 1.35f, -400).Moves(-220, -400, .1f, 4),
        AsOne(new[] { (-470f, 210f), (-400, 150), (-330, 230), (-380, 40), (-300, 100), (-430, -60) }.Select(drop => Pic("💧", drop.Item1, drop.Item2, 100).Floating().Moves(drop.Item1 + 60, drop.Item2 - 190, .1f, .8f))));

    // One finger of it is in his mouth.
    static Node Munching(float x, float size) => Friend("bear", x, Pose.Shoulders, size, -400).Feels(Feeling.Chews).Behind(Pic("🧤", 0, 0, 0), .5f, .6f);

    // The front of the hut, so near that only its door is seen. Behind its corner are the mountains.
    static Node FrontDoor(Mood hour, float corner, params IEnumerable<IPiece?> with) => Heights(hour, 0,
    [
        Box(corner / 2 - 500, 140, corner + 1000, 920, 0, "#9A6338", "#774826"), AsOne(Enumerable.Range(0, 6).Select(i => Box(corner / 2 - 500, 470 - i * 140, corner + 1000, 10, 4, "#5F3A1E"))),
        AsOne(Enumerable.Range(0, 6).Select(i => Oval(corner, 400 - i * 140, 90, 130, "#D9A066", "#B97B4B"))), Rock(-200, -310, 3600), .. with,
    ]);

    // Whoever is inside looks out.
    static Node LitWindow(float x, params IEnumerable<IPiece?> inside) => AsOne(
        Box(x, 130, 440, 380, 20, "#5F3A1E"), Box(x, 130, 380, 320, 10, "#FFE9A8", "#FFD27A").Shining(), Group("inside", x, 130, 380, 320, [new Mask(), .. inside]), Box(x, 130, 20, 320, 0, "#5F3A1E"));

    // It is open, and somebody is in it.
    static Node OpenDoor(float x, params IEnumerable<IPiece?> behind) => AsOne(Near("open door", x, -10, 860), Group("behind the door", x - 6, 12, 254, 694, [new Mask(), .. behind]));

    /// <summary>
    /// One answer that glows in the dark, given to Spot in two sizes, 380 and 520. The name goes to
    /// Spot unchanged, so for the right answer it must be the text that its question asks for.
    /// </summary>
    static Node Shining(string name, Sprite look, float x)
    {
        // The lamplight comes first, so that it lies behind the picture, and is 1.7 times as wide:
        // 646 for a size of 380. That is more than the 520 of the spot, so the glows of neighbours
        // 600 apart run into each other.
        Node Lit(float size) => AsOne(Pic(Lamplight, x, 20, size * 1.7f).Floating().Shining(), Pic(look, x, 20, size).Floating().Shining());
        return Spot(name, x, 20, 520, 560, Lit(380), Lit(520));
    }

    /// <summary>
    /// The order of the four questions matters. C12_L22_V2 stops the voice for question 0, and
    /// plays its reveal in steps for question 2, the hut. A page put in before the hut would shift
    /// that reveal to a wrong question.
    /// </summary>
    public Node V2()
    {
        // Kept in a variable because word and whole can only be filled in further down.
        // TellQuestion hides both without a null check, so they must be set before the first
        // question is told.
        var part = new C12_L22_V2();
        // Three of the pages bring a picture for the time after the answer with Then. The page of
        // the hut has none, because Reveal shows word and whole in its place.
        var quiz = Among(part, Place.Meadow, "mei",
            new QuestionPage("What began while they were walking?", "rain",
                View(Place.Garden, 1.5f, Mood.Day,
                    Spot("rain", -520, 250, 420, 420, Pic("🌧️", -520, 250, 420).Floating()), Other("snow", "🌨️", 0, 250, 420).Floating(), Other("a rainbow", Rainbow, 520, 250, 420).Floating(),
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
                View(Place.Snow, 1.5f, Mood.Day,
                    Stroke("M -1000 330 Q -800 330 -640 395 M -1000 380 Q -820 380 -700 440", 22, "#AFC8E4"), Friend("mouse", -680, Pose.SitOnTheGround, 1.15f, -400).Feels(Feeling.Laughs),
                    Spot("Bear", -230, -60, 400, 700, Friend("bear", -230, Pose.Stand, 1.2f, -400)),
                    Spot("Panda", 230, -60, 400, 700, Friend("panda", 230, Pose.Stand, 1.25f, -400).Dressed(front: Snowy).Behind(Pic("scenery/small cloud", 0, 0, 0), -.46f, .6f)),
                    Spot("Mei", 690, -60, 400, 700, Friend("mei", 690, Pose.Stand, 1.2f, -400))), "Now he's parked beside the other sledges.")
                .Then(View(Place.Snow, 1.6f, Mood.Evening, Pic("🛷", -740, -220, 400), Pic("🛷", -310, -220, 400), Friend("panda", 190, Pose.Lie, 1.1f, -400).Feels(Feeling.Content), Friend("mouse", 770, Pose.Clap, 1.3f, -400))));
        // Shown by Reveal once the answers are hidden, while the word is spoken. The light behind
        // the door is 254 by 694, the very size of the opening, so no gap is left around it. The
        // dog stands at -345 because he is placed from the middle of the opening, whose lower edge
        // is at -347.
        part.word = Later(FrontDoor(Mood.Night, 780, OpenDoor(-60, Box(0, 0, 254, 694, 0, "#FFE9A8", "#FFD27A"), Rescuer(0, size: 1.05f).At(20, -345).Floating()), LitWindow(480), Text("the hut", 170, -600, 230, 700, color: Color.White, weight: 800)));
        // Comes after the word has been spoken. Four pairs of shoes stand 330 apart, the second
        // shoe of each pair 100 further right and 60 lower. Adding .32 of the size lifts the
        // middle of big shoes more than that of small ones, -202 for a size of 400 and -266 for
        // 200, so that their soles stay near one level.
        part.whole = Later(FrontDoor(Mood.Night, 900, Near("door", -660, 20, 860), LitWindow(230, Friend("bear", -96, Pose.Laugh, .62f, -290).Floating(), Friend("mouse", 100, Pose.Cheer, .75f, -290).Floating()),
            AsOne(new[] { ("👞", 400f), ("👟", 310), ("🥾", 360), ("👟", 200) }.Select((shoe, i) => AsOne(Pic(shoe.Item1, -280 + i * 330, -330 + shoe.Item2 * .32f, shoe.Item2), Pic(shoe.Item1, -180 + i * 330, -390 + shoe.Item2 * .32f, shoe.Item2))))));
        // Whole must come after word here: Reveal shows it without hiding the word, so it has to
        // lie on top. In the story the first scene is a plain view, and the other four wear the
        // camera's frame, because only then does the film run. The rain is the picture from the
        // first question with other poses.
        return quiz.With(part.word, part.whole)
            .After(
                ([("mei", "Let's make a film for Grandma: what happened yesterday!")],
                    View(Place.Meadow, 1.5f, Mood.Day, Friend("mei", -420, Pose.TakeAPhoto, 1.5f, -400), Rescuer(180, Pose.Comb, 1.4f).At(180, -400), Friend("mouse", 660, Pose.Hold, 1.5f, -400, "🎬"))),
                ([("mouse", "We were walking when it began to rain.")],
                    Raining(Pose.Walk, Pose.Walk)),
                ([("bear tired", "I was eating when the fog came. I ate a glove.")],
                    Filmed(Place.Kitchen, Mood.Night, [Cooker(560), Pic(Soup, 560, 60, 560).Floating(), Munching(-180, 1.6f), .. Fog(-350)])),
                ([("panda proud", "And I was a sledge.")], Filmed(Place.LivingRoom, Mood.Day, OnTheBoard())),
                ([("mei", "At last we saw the light of the hut.")],
                    // He has a costume of cardboard.
                    Filmed(Place.Garden, Mood.Night, Pic(Lamplight, 330, 0, 1300).Floating().Shining(), Rescuer(330, Pose.Stand, 1.45f).At(330, -340).Floating(), Pic(Hut, 330, -150, 860).Floating(), Friend("mei", -460, Pose.Point, 1.4f, -400).FacingRight())));
    }

    /// <summary>
    /// Drawn around 0 and moved as a whole at the end, so the numbers inside don't depend on x. The
    /// dark box comes first and leaves the shadow under the bed, where Haunted puts two eyes.
    /// Haunted also changes the size, and lifts the bed by (size - 1) * 400 to keep it on the
    /// floor: at 1.15 the floor at -400 would sink to -460, and 60 brings it back.
    /// </summary>
    static Node OwnBed(float x) => AsOne(Box(0, -320, 680, 170, 0, "#2B2533"),
        Box(-360, -270, 50, 270, 12, "#FFFFFF", "#C9D3E3"), Box(360, -140, 60, 540, 20, "#FFFFFF", "#C9D3E3"),
        Pic("pillow", 230, -60, 270).Floating(), Duvet(-70, -150, 560, 190, Color.Red), Box(0, -240, 740, 56, 20, "#FFFFFF", "#C9D3E3")).At(x, 0);

    // Something is under it, with its tail outside.
    static Node Haunted(float x, float size) =>
        AsOne(Pic(DogsTail, -430, -160, 480).Turned(28).Wobbles(9, .2f).Wobbles(9, .9f), OwnBed(0), Pic("👀", -90, -320, 170).Floating().Shining()).Sized(size).At(x, (size - 1) * 400);

    /// <summary>
    /// The top is at -165, and the four knobs lie between it and the oven door, at x - 150 to x +
    /// 150. The pot is not included: each scene puts the soup at the same x, so both must be moved
    /// together.
    /// </summary>
    static Node Cooker(float x) => AsOne(Box(x, -290, 520, 250, 24, "#FFFFFF", "#C9D3E3"), Box(x, -325, 380, 130, 20, "#39435C"), AsOne(Enumerable.Range(0, 4).Select(i => Oval(x - 150 + i * 100, -205, 40, 40, "#E5484D"))));

    // From one peg to the next.
    static Node WashingLine(float x) => AsOne(Box(x - 420, -40, 34, 720, 12, "#B97B4B", "#8A5A3C"), Box(x + 420, -40, 34, 720, 12, "#B97B4B", "#8A5A3C"), Cord("#8A5A3C", 12, new(x - 420, 290), new(x + 420, 290)), AsOne(new[] { "👕", "👖", "🧦" }.Select((thing, i) =>
        AsOne(Pic(thing, x - 265 + i * 265, 140, 310).Floating(), Box(x - 270 + i * 270, 290, 22, 60, 8, "#E8A05C")))));

    /// <summary>
    /// The local functions are static and take all they need as arguments, so that question
    /// pictures and story scenes can share them without sharing any state.
    /// </summary>
    public Node V7()
    {
        // Each picture has half of the stage.
        static Node Half(string name, float x, Node seen) => Spot(name, x, 0, 950, 1080, Group("half", x, 0, 950, 1080, new Mask(), Group("seen", 0, 0, World.Width, World.Height, seen)));
        // Keeps her feet at -410 in each scene where she stands on the floor this way. Where she
        // needs another height or a nightcap, as on the chair at -232, the scene calls Friend
        // itself.
        static Node Grandma(float x, Pose pose, float size = 1.25f, Sprite? holds = null) => Friend("grandma", x, pose, size, -410, holds);
        // It hangs on her wall.
        static Node Portrait(string name, float x, Node friend) => Spot(name, x, 90, 310, 420,
            Group("portrait", x, 90, 300, 410, Box(0, 0, 300, 410, 24, "#F0B64A", "#C98A2B"), Group("canvas", 0, 0, 250, 360, new Mask { Radius = 12 }, Box(0, 0, 250, 360, 0, "#DDF1FF", "#A9D6F5"), friend.Floating())));
        // This part needs nothing added later, so it is made in place. Wrong belongs to the
        // initializer and is therefore set before Then gets the page. In the second question the
        // halves end at -10 and 10, and the white bar, 26 wide, covers the gap between them. In
        // the first answer the soup's path reaches y 300 to 450, which is -300 to -450 for the
        // dumplings, so they lie in the puddle.
        return Among(new C12_L22_V7(), Place.Kitchen, "grandma",
            new QuestionPage("What was cooking while I was dancing?", "the soup",
                View(Place.Kitchen, 1.5f, Mood.Day, Grandma(0, Pose.Dance),
                    Cooker(-620), Spot("the soup", -620, 20, 520, 420, Pic(Soup, -620, 30, 460).Floating()),
                    Box(620, -290, 520, 250, 24, "#C48A55", "#8A5A3C"), Spot("the ice cream", 620, 10, 480, 420, Pic("🍨", 620, -10, 380).Floating())),
                "It was dancing, too. Over the floor!") { Wrong = "Nobody cooks ice cream!" }
                .Then(View(Place.Kitchen, 1.5f, Mood.Day, Cooker(-520), Pic(Soup, -520, 60, 560).Floating(),
                    Cut("M -640 -90 Q -520 -50 -420 -100 Q -370 60 -400 190 Q -380 290 -100 300 Q 200 300 420 350 Q 560 400 380 450 H -760 Q -860 400 -760 330 Q -640 290 -620 170 Q -650 60 -640 -90 Z", 40, "#FFC56B", "#E98F35"),
                    AsOne(new[] { (-515f, -130f, 30f), (-380, -310, -20), (-90, -340, 15), (130, -350, -25) }.Select(dumpling => Pic("🥟", dumpling.Item1, dumpling.Item2, 190).Turned(dumpling.Item3).Floating().Wobbles(14, .2f).Wobbles(14, .9f))),
                    Pic("🪑", 620, -210, 400), Friend("grandma", 620, Pose.Cheer, .9f, -232).Feels(Feeling.Laughs).Floating().Meant())),
            new QuestionPage("And when did it begin to snow?", "while she was working",
                Page(Place.Meadow,
                    Half("while she was working", -485, View(Place.Meadow, 1.5f, Mood.Day, WashingLine(0).Sized(.6f).At(190, 60), Grandma(-250, Pose.Head, 1).FacingRight(), Pic("🧺", 190, -300, 220))),
                    Half("while she was sleeping", 485, View(Place.Meadow, 1.5f, Mood.Day, Friend("grandma", 0, Pose.SitOnTheGround, 1.25f, -390).Feels(Feeling.Asleep), Pic("💤", 260, 260, 210).Floating())),
                    Box(0, 0, 26, 1100, 0, Color.White)),
                "My trousers froze, and they walked away!") { Wrong = "I was wide awake!" }
                .Then(View(Place.Meadow, 1.5f, Mood.Snow, Grandma(-480, Pose.Run, 1.2f).FacingRight(), AsOne(Enumerable.Range(0, 6).Select(i => Oval(-160 + i * 70, -390 + i % 2 * 40, 60, 28, "#8FAACD"))), Group("trousers", 360, -80, 0, 0, Pic("👖", 0, 0, 640), Box(-80, -300, 90, 60, 20, "#E6F6FF", "#BFE3FA"), Box(90, -300, 90, 60, 20, "#E6F6FF", "#BFE3FA"), Pic("❄️", 0, 330, 190).Floating()).Wobbles(9, .2f).Wobbles(9, .8f).Moves(480, -80, .1f, 3))),
            new QuestionPage("Look at that tail! Who was under my bed?", "the dog",
                View(Place.Bedroom, 1.5f, Mood.Night, Haunted(-420, .92f),
                    Portrait("the rabbit", 100, Friend("rabbit", 0, Pose.Stand, .75f, -290)),
                    Portrait("the dog", 430, Rescuer(0, Pose.Stand, .75f).At(0, -250)),
                    Portrait("the snail", 760, Friend("snail", 0, Pose.Stand, .75f, -130))),
                "He came to rescue me from my bed!") { Wrong = "That tail is much too short." }
                // And she goes on knitting.
                .Then(View(Place.Bedroom, 1.5f, Mood.Night, Rescuer(0, Pose.Head, .95f).At(0, -400), Duvet(0, 130, 900, 110, Color.Red), Pic("pillow", 340, 220, 230).Floating(), Friend("grandma", -40, Pose.SitOnTheGround, .75f, 155, "🧶").Floating()).Wobbles(2, .3f)),
            new QuestionPage("His bag was warm, and it smelled of tea. What was in it?", "a flask",
                View(Place.Kitchen, 1.5f, Mood.Evening, Rescuer(-560, Pose.Hold, 1.35f, "🎒").At(-560, -400), Stroke("M -40 0 q -40 -50 0 -100 t 0 -100 M 60 0 q -40 -50 0 -100 t 0 -100", 26, "#FFFFFFC0").At(-300, -30),
                    Box(-90, -330, 50, 260, 12, "#8A5A3C"), Box(850, -330, 50, 260, 12, "#8A5A3C"), Plank(380, -220, 1120, 70),
                    Spot("a flask", 20, -10, 330, 400, Pic(Flask, 20, -10, 380).Floating()), Spot("a lantern", 380, -10, 330, 400, Pic("🏮", 380, -10, 370).Floating()), Spot("a boot", 740, -10, 330, 400, Pic("🥾", 740, -30, 350).Floating())),
                "We danced with our cups on our heads!") { Wrong = "Can you drink that?" }
                .Then(View(Place.Kitchen, 1.5f, Mood.Night, Dancing(Grandma(-380, Pose.Dance, 1.15f), -.74f), Dancing(Rescuer(380, Pose.Dance, 1.25f).At(380, -400), -.68f), Pic("🎶", 0, 300, 260).Floating().Wobbles(9, .2f))))
        .After(
            ([("mei", "We were lost, Grandma! And what were you doing?")],
                View(Place.Kitchen, 1.8f, Mood.Evening, Grandma(-420, Pose.Hold, holds: "soup"), Friend("mei", 420, Pose.Ask, 1.4f, -410))),
            ([("grandma happy", "I was dancing while the soup was cooking.")],
                View(Place.Kitchen, 1.5f, Mood.Day, Cooker(480), Pic(Soup, 480, 60, 560).Floating().Wobbles(5, .2f), Grandma(-340, Pose.Dance, 1.2f), Pic("🎶", 20, 330, 240).Floating())),
            ([("grandma", "I was hanging out the washing when it began to snow.")],
                View(Place.Meadow, 1.5f, Mood.Snow, WashingLine(420), Grandma(-480, Pose.Cheer, 1.3f).Feels(Feeling.Surprised), Pic("🧺", 250, -290, 300))),
            ([("grandma scared", "Suddenly I heard a noise. Something was under my bed!")],
                View(Place.Bedroom, 1.5f, Mood.Night, Haunted(330, 1.15f), Friend("grandma", -560, Pose.Mouth, 1.1f, -400, wears: "nightcap").Feels(Feeling.Scared))));

        // May stand below the return, since a local function is known in the whole method. The cup
        // is made with zeros for place and size, as the numbers given to Behind settle both.
        // Grandma has -.74 and the dog -.68, so another dancer needs a number that fits his own
        // head.
        static Node Dancing(Node friend, float top) => friend.Behind(Pic(Cup, 0, 0, 0), top, .62f);
    }
}
