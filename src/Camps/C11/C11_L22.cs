/*
 * Describes a lesson about a polar bear's letter and draws the pictures it needs. The overridden
 * properties give the cover, the places, the hosts, the words and the phrases. Paint registers
 * drawings under names when the program's module loads, and scenes then ask for them by the same
 * constants. V1 tells the story and V2 asks about four of the words, each returning a new node
 * tree. The helpers between them build rooms that are needed more than once, such as the roof, the
 * hospital bed and the rainy park.
 */
namespace Kestova.Camps;

/// <summary>A polar bear writes that his house is getting smaller. The children write back what they can do, and Fox sends half a sandwich.</summary>
public sealed partial class C11_L22 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Help the Earth stay cool", "🌍");

    /// <summary>
    /// Nine entries, one for each activity by position: the second, Hills, goes with V2, which asks
    /// its questions there. Equal neighbours, like the two streets, are two activities, so don't
    /// fold them into one.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Classroom,
        Place.Hills,
        Place.Street,
        Place.Street,
        Place.Snow,
        Place.Classroom,
        Place.Snow,
        Place.Sea,
        Place.Snow,
    ];

    /// <summary>
    /// As long as the list of places and in the same order: the second is "owl", who asks in V2,
    /// and the fifth is "pip", who asks in V5.
    /// </summary>
    public override string[] Hosts => ["mei", "owl", "jun", "zarir", "pip", "mei", "grandpa", "pip", "mouse"];

    /// <summary>
    /// A word and the name of its picture. Quiz pages repeat the English word letter by letter as
    /// their answer, so a change of spelling here has to be made there too.
    /// </summary>
    public override Word[] Words =>
    [
        new("climate", Climate),
        new("temperature", Temperature),
        new("polar bear", PolarBear),
        new("solar panel", SolarPanel),
        new("windmill", Windmill),
        new("waste", Waste),
        new("public transport", PublicTransport),
    ];

    /// <summary>
    /// A sentence with its picture. These sentences also turn up in the story of V1 in the same
    /// words, so keep both in step.
    /// </summary>
    public override Phrase[] Phrases => [("If the ice melts, the polar bears will lose their home.", LastIce), ("We should plant more trees.", "doing/jun/Plant"), ("What can I do?", "doing/jun/Shrug")];

    public override Phrase[] Tale => ["A polar bear writes a letter to the class.", "The children answer with a list of small things that they'll do."];

    /// <summary>
    /// These strings are keys: a picture is painted under one and later asked for by the same one,
    /// so scenes should use the constant and not type the text again. Some of them get their
    /// drawing in Paint below. Others, like the bear and the bin, are plain emoji and are not
    /// painted here.
    /// </summary>
    const string PolarBear = "🐻‍❄️",
        Climate = "two winters",
        Temperature = "thermometer 16",
        SolarPanel = "solar-panel",
        Windmill = "windmill on a hill", SnowMill = "windmill in the snow",
        Bin = "🗑️",
        Waste = "sandwich in a bin",
        LastIce = "bear on the last ice",
        Sole = "great machine",
        LampWithoutLight = "lamp without light",
        PublicTransport = "bus full of friends",
        EmptyPlate = "empty plate", HalfSandwich = "half a sandwich";

    /// <summary>
    /// A module initializer is run by the runtime, once, before other code of the module is used,
    /// so nobody has to call it and the names are known before a scene is built. For that it must
    /// stay static, without parameters and not private. An error in here would stop the module from
    /// loading, not just this lesson.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // The same garden, thirty years later: only a hat is left of its snowman.
        Sprite.Paint(Climate, () =>
        [
            Winter(-151, "1996", Color.White, Pic("⛄", 0, 35, 275)),
            Winter(151, "2026", "#9BDB72", Oval(0, -95, 230, 56, "#5BB4EE"), Pic("🎩", -25, -20, 190), Pic("🥕", 80, -95, 90)),
        ]);
        // It stands on a hill, in the north on a white one.
        Sprite.Paint(Windmill, () => OnAHill("#A5E07A", "#74C24F"));
        // Both windmills come from the same drawing and differ only in the colours of the hill, so
        // a change of shape reaches both.
        Sprite.Paint(SnowMill, () => OnAHill(Color.White, "#C3D7EE"));
        // The bin is drawn last. Its top edge is at 125, while apple, banana and sandwich reach
        // down to about 50, so they seem to stick out of it. Drawn first, it would have the food
        // hanging in front of it.
        Sprite.Paint(Waste, () => [Pic("🍎", -110, 150, 200), Pic("🍌", 110, 160, 220), Pic("🥪", 0, 170, 250), Pic(Bin, 0, -90, 430)]);
        // The same full bus that drives up in V6, here as a picture of its own, 590 wide.
        Sprite.Paint(PublicTransport, () => [FullBus(0, 0, 590)]);
        // The bear is made small, .72, to fit into the group of 500, and stands at -175 on a floe
        // that lies at -180. This picture serves as the portrait in V6 and as the picture of a
        // phrase.
        Sprite.Paint(LastIce, 512, () => Group("", 0, 0, 500, 500, Floe(0, -180, 400), Bear(0, Pose.Shoulders, .72f, -175).Feels(Feeling.Worried)));
        // The outline is closed and the same on both sides of the middle. The zigzags leave out
        // the stretch between -50 and 130, where the shape is narrowest.
        Sprite.Paint(Sole, () =>
        [
            Cut("M 0 -285 C 130 -285 178 -180 165 -60 C 158 20 118 50 122 130 C 126 230 80 285 0 285 C -80 285 -126 230 -122 130 C -118 50 -158 20 -165 -60 C -178 -180 -130 -285 0 -285 Z", 30, "#FFFFFF", "#CBD6E8"),
            .. new[] { -190, -120, -50, 130, 200 }.Select(y => Stroke($"M -80 {y} L -40 {y - 26} L 0 {y} L 40 {y - 26} L 80 {y}", 22, "#FF9A4A")),
        ]);
        // The other half is Fox's.
        Sprite.Paint(HalfSandwich, 256, canvas =>
        {
            // The clip has to come before the drawing, because it only limits what is drawn after
            // it. It keeps the left 150 of 256, a little more than half, and the rest of the
            // picture stays clear.
            canvas.ClipRect(new(0, 0, 150, 256));
            Drawn.Put(canvas, "🥪", 0, 0, 256);
        });
        // The smaller circle lies on the larger one and leaves a blue rim 95 wide, half of the
        // difference between 590 and 400.
        Sprite.Paint(EmptyPlate, () =>
        [
            Oval(0, 0, 590, 590, "#7FB8FF", "#4F8DE0"),
            Oval(0, 0, 400, 400, "#F4F9FF", "#E1EBF7").Edged(10, "#C6D6E8"),
            Pic("✨", 150, 150, 190),
        ]);
    }

    /// <summary>
    /// Sky and ground both end at -155, which leaves a strip of the card below them for the year at
    /// -215. What is left of the garden is drawn over the ground but under the year. The card is
    /// built around zero and then moved: at -151 and 151, two cards 280 wide have a gap of 22
    /// between them.
    /// </summary>
    static Node Winter(float x, string year, Color ground, params IEnumerable<Node> left) => AsOne(
    [
        Box(0, 0, 280, 560, 24, "#FFFDF6", "#F3E7CF"), Box(0, 55, 250, 420, 14, "#7CC4F5", "#D5F0FF"), Box(0, -90, 250, 130, 14, ground, ground),
        .. left, Text(year, 100, 0, -215, 280, weight: 800),
    ]).At(x, 0);

    /// <summary>
    /// Paths count downwards and pieces count upwards, so 130 in the path is the height -130. There
    /// lies the top of the hill, and there the mask ends too: 430 high around 85, it reaches from
    /// -130 to 300. The mill is moved by -85 inside the group to undo the group's own 85, so it
    /// stays in the middle of the picture and only its foot is cut off.
    /// </summary>
    static IEnumerable<Node> OnAHill(Color top, Color foot) =>
        [Group("", 0, 85, 590, 430, new Mask(), Pic("windmill", 0, -85, 590)), Cut("M -290 290 Q -150 130 0 130 Q 150 130 290 290 Z", 20, top, foot)];

    /// <summary>
    /// The story is a list of triples: who speaks, what is said and what one sees. A feeling can
    /// follow the speaker's name, as in "jun sad". The polar bear speaks under an emoji, and Speaks
    /// at the end joins that to "bear". His igloo is there twice: a pale one keeps the old size,
    /// while the other shrinks to .45 and sinks to -210, so that its foot stays close to the ice.
    /// </summary>
    public Node V1()
    {
        // In Mouse's picture the dark lamp lies under the bright one at the same place. Lamp and
        // glow leave together at 1.4 and uncover it, so change those times together. In Mei's list
        // six deeds are zipped with six places in rows of three; for a seventh deed, InRows must
        // be asked for seven, or Zip leaves it out.
        var scene = new C11_L22_V1().Tells(
            ("dad", "A letter for your class. Brrr!",
                View(Place.Classroom, Mood.Day, 1.3f,
                    Friend("mei", 500, Pose.Clap, 1.3f, -420),
                    Friend("dad", -260, Pose.Hold, 1.25f, -480, holds: "✉️").Feels(Feeling.Scared).Trembles(),
                    Pic("❄️", 60, 220, 170),
                    Pic("❄️", -560, 60, 130))),
            ("mei surprised", "It's from a polar bear!",
                new Node("page")
                {
                    With = { Panel("letter", 0, 50, 1340, 900, "#F4FCFF",
                    Pic("❄️", -500, 280, 150),
                    Pic("❄️", 510, -270, 130),
                    Floe(0, -150, 560), Bear(0, Pose.Wave, .95f, -140),
                    Text("Dear children,", 100, 0, -325, 1000, weight: 800)) }
                }.Fill()),
            (PolarBear, "Dear children, my house is getting smaller.",
                Arctic(1.2f, Mood.Day,
                    Floe(-160, -330, 1250),
                    Floe(700, -340, 330).Moves(800, -340, .2f, 3),
                    AsOne(Pic("igloo", 240, -60, 640).Lit("#FFFFFFA0")),
                    Pic("igloo", 240, -60, 640).Grows(.45f, .2f, 1.5f).Moves(240, -210, .2f, 1.5f),
                    Pic("💧", 80, 90, 120).Moves(80, -60, .8f, 1),
                    Bear(-400, Pose.Write, 1.55f, -340).Feels(Feeling.Worried))),
            (PolarBear, "I had a garden. Now I have a chair.",
                Arctic(1.4f, Mood.Night, Floe(-60, -330, 900), Pic("🪑", 190, -130, 470), Bear(-230, Pose.Shrug, 1.4f, -330).Feels(Feeling.Sad), AsOne(Floe(0, 0, 260), Pic("🌷", 0, 90, 210)).At(660, -330).Moves(790, -330, .2f, 3))),
            ($"{PolarBear} sad", "If the ice melts, the polar bears will lose their home.",
                Arctic(1.6f, Mood.Evening, Pic("☀️", 560, 260, 420), Floe(-160, -350, 620).Grows(.72f, .3f, 3.2f), Bear(-160, Pose.Shoulders, 1.6f, -340).Feels(Feeling.Worried))),
            ($"{PolarBear} tired", "And I can't take off my coat.",
                Arctic(1.9f, Mood.Day,
                    Floe(0, -350, 1000),
                    Bear(0, Pose.Hold, 1.55f, -340, "🪭").Feels(Feeling.Tired),
                    Pic("☀️", 640, 270, 380),
                    Pic("💦", -310, 330, 200))),
            ("jun sad", "What can I do? I'm so small.",
                View(Place.Classroom, Mood.Day, 1.3f, Pic("globe", 330, 60, 960), Friend("jun", -360, Pose.Shrug, .95f, -400))),
            ("mouse proud", "I'm smaller! And I'll turn off my lamp.",
                View(Place.Bedroom, Mood.Night, 1.5f, 0, 60,
                    Pic(LampWithoutLight, 430, -40, 760),
                    Pic("lamp", 430, -40, 760).Leaves(1.4f),
                    Oval(430, 80, 900, 900, "#FFF3A055").Leaves(1.4f),
                    Friend("mouse", -330, Pose.PointUp, 2.2f, -480))),
            ("fox happy", "I'll walk to school! Well … I'll run.",
                View(Place.SchoolYard, 1.3f, 0, 40, Pic("🚗", -620, -170, 420), Pic("💤", -560, 90, 170), Friend("fox", -420, Pose.Run, 1.4f, -420).Walks(330, .3f))),
            ("panda", "We should plant more trees. I'll begin at once!",
                View(Place.Meadow, Mood.Evening, 1.4f, 0, 60,
                    Friend("panda", -330, Pose.Plant, 1.75f, -400),
                    Pic("🌱", 200, -250, 250).Comes(.5f),
                    Pic("🌱", 460, -250, 250).Comes(1),
                    Pic("🌱", 720, -250, 250).Comes(1.5f))),
            ("mei", "Dear polar bear, here's our list.",
                View(Place.Classroom, Mood.Day, 1.5f,
                [
                    Friend("mei", -560, Pose.Write, 1.55f, -480),
                    Box(330, 60, 960, 760, 20, "#FFFDF2", "#F1E3BC"),
                    .. new[] { Doing("mouse", Pose.SleepInBed), Doing("fox", Pose.Run), Doing("panda", Pose.Plant), Doing("rabbit", Pose.RideABike), Doing("pip", Pose.Water), Doing("bear", Pose.Eat, "🍞") }
                        .Zip(InRows(6, 3, 300, 340, 330, 60), (deed, at) => Pic(deed, at.X, at.Y, 310)),
                ])),
            ($"{PolarBear} laughs", "Thank you! P.S. Who is Fox? He sent me half a sandwich.",
                Arctic(1.3f, Mood.Night, Floe(60, -360, 1700), Bear(-200, Pose.Hold, 1.7f, -370, HalfSandwich), Friend("🦭", 500, Pose.Cheer, 1.2f, -370))))
            .Speaks(PolarBear, with: "bear");
        // Behind the letter lies the ice.
        scene.Add(new Backdrop(Place.Snow, Mood.Snow));
        // The page with the letter is a bare panel without a View, so it brings no place of its
        // own. The backdrop just added to the scene is what one sees around it.
        return scene;
    }

    /// <summary>High above the town, on tiles that are warm from the sun.</summary>
    static Node OnTheRoof(params IEnumerable<IPiece?> with) => View(Place.Street, 1.7f, 0, -370,
        [.. with, .. Enumerable.Range(0, 2).SelectMany(row => SideBySide(12, 176).Select(x => Box(x + row * 88 - 44, -390 - row * 100, 172, 150, 60, "#F0836B", "#B94A3E")))]);

    /// <summary>
    /// Bath and bather take the same x, so they move together. InAHole belongs to Grandpa alone,
    /// which makes him sit in the water while the bath stays whole.
    /// </summary>
    static Node Grandpa(float x, Pose pose, Feeling feels = Feeling.None) => Bath(x, -190, 950, Friend("grandpa", x, pose, 1.3f, -340).InAHole().Feels(feels));

    // The Earth is ill, and Owl is her doctor.
    static Node InBed(Node doctor, params IEnumerable<IPiece?> with) => View(Place.Hospital, 1.3f, 0, 60,
        [Pic("scenery/hospital bed", -60, -130, 1250), Pic(SickEarth, -150, 110, 560), Duvet(-20, -190, 900, 260, "#8CCBF2"), doctor, .. with]);

    /// <summary>A thermometer from so near that one sees each degree: it stood at 15.</summary>
    static Node Degrees(int now, float x, float y, float height)
    {
        // The middle of the bulb, counted from the middle of the thermometer. The red column
        // starts here, so bulb and column can't come apart when the height changes.
        var bulb = -.38f * height;
        // The column is a box from the bulb to the level, so its centre is halfway between them.
        // With a height of 740, sixteen degrees lie at about 240 and the bulb at -281: a column of
        // 521 around -21. The arrow is drawn only above 15, and its middle is halfway between the
        // marks for 15 and 16. Its path is written in whole numbers, which also keeps a decimal
        // comma out of it.
        return AsOne(
        [
            Box(0, 0, .6f * height, height, 60, "#FFFFFF"),
            Box(-.16f * height, .04f * height, .1f * height, .84f * height, .05f * height, "#DDE3EE"),
            Box(-.16f * height, (bulb + LevelOf(now)) / 2, .07f * height, LevelOf(now) - bulb, 0, "#FF5470"),
            Oval(-.16f * height, bulb, .17f * height, .17f * height, "#FF5470"),
            .. new[] { 14, 15, 16 }.Select(degree => AsOne(
                Box(-.08f * height, LevelOf(degree), .05f * height, 8, 4, "#3A3F66"),
                Text($"{degree}°", .13f * height, .15f * height, LevelOf(degree), .3f * height, weight: 800))),
            now > 15 ? Cut($"M 0 {-.06f * height:0} L {-.06f * height:0} {.01f * height:0} H {-.025f * height:0} V {.06f * height:0} H {.025f * height:0} V {.01f * height:0} H {.06f * height:0} Z", 6, "#FFB13D", "#FF8A1F").At(.14f * height, LevelOf(15) + .135f * height) : null,
        ]).At(x, y).Meant();

        // One degree is .27 of the height, and zero lies at 14.8. For 740 that puts 14 at -160, 15
        // at 40 and 16 at 240. Use it for 14 to 16 only: at 17 the column would leave the tube at
        // the top, and at 13 it would end below the bulb.
        float LevelOf(int degree) => (degree - 14.8f) * .27f * height;
    }

    /// <summary>
    /// Makes a new owl at each call. The temperature page needs two of them, one at the first bed
    /// and one at the bed that covers it.
    /// </summary>
    static Node Doctor() => Friend("owl", -720, Pose.Think, 1.4f, -480);

    // Where the wind turns a mill there's light to read.
    static Node Reading(params IEnumerable<IPiece?> with) => View(Place.Hills, Mood.Night, 1.3f, with);

    /// <summary>
    /// The cord begins at 360, -250, near the foot of the mill that the scenes put at 400, and ends
    /// by the lamp. Move the mill and this point has to go along.
    /// </summary>
    static Node Light() => AsOne(Cord("#3A3F66", 12, new(360, -250), new(120, -330), new(-90, -260)), Pic("lamp", -110, -110, 420), Pic(Lamplight, -110, -40, 1300));

    // It rains today, but the picture shows thirty years.
    static Node InTheRain(params IEnumerable<IPiece?> with) => View(Place.Park, Mood.Rain, 1.5f, 0, 40, [Plank(210, -300, 44, 300), Plank(650, -300, 44, 300), .. with]);

    /// <summary>
    /// Four pages are asked, and After gives four scenes in the same order, in which the answer is
    /// said once more as a sentence. They're built anew from the same helpers and numbers, so a
    /// piece that moves in a page should move in its scene too.
    /// </summary>
    public Node V2()
    {
        // These three are what the answer takes away, so the scene and its Instead have to share
        // the same object. Owl and the lamp are one node, and so are Grandpa and his ice, because
        // they must go together.
        Node dark = AsOne(Pic(LampWithoutLight, -330, -130, 380), Friend("owl", -720, Pose.Shoulders, 1.6f, -460).Feels(Feeling.Scared)),
            cold = AsOne(Grandpa(-330, Pose.Shoulders, Feeling.Worried), Pic("🧊", -650, -70, 190), Pic("🧊", -20, -70, 190)),
            wet = Friend("owl", -520, Pose.Shelter, 1.38f, -420);
        // The first three pages swap one node for others by Instead. The temperature page covers
        // the whole bed with a new one: the thermometer there shows 15 and so has no arrow, and
        // ice lies on the Earth. The scene after it goes back to 16, with the arrow, because its
        // sentence says that the temperature is going up.
        return AskOnPages(Place.Hills, "owl",
            new QuestionPage("The wind turns its three arms. What is it?", "windmill",
                Reading(dark,
                    Spot("windmill", 400, 110, 560, 860, Pic("windmill", 400, 100, 900), new Instead { of = dark },
                        Pic("windmill", 400, 100, 900).Wobbles(3, .1f, .4f), Light().Comes(.1f), Friend("owl", -520, Pose.Read, 1.6f, -460)),
                    Other("kite", "🪁", 790, -330, 220)), "Light! Now I can read.").Or(SolarPanel),
            new QuestionPage("It's on the roof, and it works when the sun shines.", "solar panel",
                OnTheRoof(cold,
                    Spot("solar panel", 430, -60, 560, 500, Pic(SolarPanel, 430, -90, 580), new Instead { of = cold },
                        Pic(SolarPanel, 430, -90, 580).Wobbles(4, .1f), Pic("☀️", 430, 370, 280).Comes(.1f), Grandpa(-330, Pose.Cheer), Pic("🫧", -640, 200, 240).Comes(.3f), Pic("cat sleeps", 810, -220, 280))), "The solar panel drinks sunshine. Ahh!").Or("📡", "💡"),
            new QuestionPage("Today it's raining, but what's the weather like year after year?", "climate",
                InTheRain(wet,
                    Other("temperature", Temperature, -60, -300, 260),
                    Spot("climate", 430, 60, 760, 760, Pic(Climate, 430, 60, 790), new Instead { of = wet },
                        Pic(Climate, 430, 60, 790).Wobbles(4, .1f), Friend("owl", -520, Pose.Cry, 1.38f, -420))), "That's our climate. Poor snowman!").Or(Windmill),
            new("It was fifteen degrees, and now it's sixteen. What has gone up?", "temperature",
                InBed(Doctor(),
                    Other("clock", "⏰", -260, -190, 400), Other("medicine", "medicine-bottle", 200, -190, 400),
                    Spot("temperature", 660, -190, 400, 400, Pic(Temperature, 660, -190, 400),
                        Covering(InBed(Doctor(), Degrees(15, 700, 20, 740), Pic("🧊", -150, 405, 210).Comes(.1f))))), "Her temperature! Here's some ice, dear Earth."))
            .After(
                ([("owl", "This windmill makes light, and it doesn't smoke.")], Reading(Light(), Pic("windmill", 400, 100, 900), Friend("owl", -520, Pose.Read, 1.6f, -460))),
                ([("grandpa happy", "My solar panel drinks sunshine and heats my bath!")], OnTheRoof(Pic(SolarPanel, 430, -90, 580), Pic("☀️", 430, 370, 280), Grandpa(-330, Pose.Wave), Pic("rubber-duck", -20, -20, 190))),
                ([("owl", "Weather changes every day. Climate is the weather of many years.")], InTheRain(Pic(Climate, 430, 60, 790), Friend("owl", -500, Pose.Shelter, 1.38f, -420))),
                ([("owl worried", "The Earth's temperature is going up, slowly.")], InBed(Doctor(), Degrees(16, 700, 20, 740))));
    }
}
