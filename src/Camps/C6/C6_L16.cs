/*
 * Builds a lesson of eight scenes about a kitchen fire: V1 and V5 tell picture stories, V2 and V3
 * teach words with pictures and cards, and in V4, V6, V7 and V8 cards or letters are put in their
 * places. Each V method makes its tree of nodes anew and returns it; they share no changing state,
 * only constants, small drawing helpers and the sprites that Paint draws under a name. The games
 * are tied together by names and by position: an answer "card,place" has to match the names of
 * nodes, and the lists of questions, replies and pages run in one order. In V7 an IsWhole
 * component watches the cells frame by frame and shows a word's page when its letters are there.
 */
using static Kestova.Camps.Houses;

namespace Kestova.Camps;

/// <summary>Dad's chicken brings the fire engine, and its kettle cooks noodles for the whole street.</summary>
public sealed class C6_L16 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Call 119!", "🚒");

    /// <summary>
    /// Eight entries, as many as Hosts has and as there are V methods. V2, for one, is built with
    /// the second entry of both, the library and "owl", so a scene that is moved or added needs its
    /// entry moved or added in both lists.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Kitchen, Place.Library, Place.SchoolYard, Place.Street, Place.Classroom, Place.LivingRoom, Place.Meadow,
        Place.Hills,
    ];

    public override string[] Hosts => ["dad", "owl", "mei", "jun", "snail", "owl", "pip", "bear"];

    const string Fire = "🔥";

    /// <summary>
    /// V2 passes these same five names to Taught, and V4 asks PictureOf for "fire extinguisher", so
    /// a word that is renamed here has to be renamed there as well.
    /// </summary>
    public override Word[] Words =>
    [
        new("fire", Fire),
        new("smoke", Smoke),
        new("alarm", Alarm),
        new("fire extinguisher", Extinguisher),
        new("exit", Exit),
    ];

    public override Phrase[] Phrases => [("Call 119!", "doing/jun/Phone"), ("You must get out now!", "🚪")];

    public override Phrase[] Tale => ["There is smoke in the kitchen!", "Dad's dinner is black, the firefighters come, and they all eat noodles together."];

    /// <summary>
    /// Burnt, Smoke and UnderCeiling are the names Paint draws under, so the painting and each Pic
    /// of it must go through the same constant. Firefighter and Teacher do double duty: the same
    /// string is the figure that Friend draws and the key of the speaker in the stories' lines and
    /// in Speaks.
    /// </summary>
    const string Firefighter = "👩🏾‍🚒", Teacher = "👩🏻‍🏫", Woman = "👩🏾", Smoke = "smoke", Alarm = "fire-alarm", Exit = "exit-sign",
        Extinguisher = "🧯", FireHelmet = "fire-helmet", Burnt = "burnt chicken", UnderCeiling = "smoke under the ceiling";

    /// <summary>
    /// The runtime calls this by itself before other code of the module runs, so the three sprites
    /// have their names before a scene asks for them. The attribute wants a static method without
    /// parameters or result that the whole module can reach; made private or an instance method it
    /// wouldn't compile.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // Shapes are laid one over the other in the order they are written, and y grows downwards.
        // The bone comes first, so that the leg filled after it covers the bone's lower end at
        // 380,150; the highlights and the glowing cracks come last, or the dark fills would hide
        // them.
        Sprite.Paint(Burnt, 512, canvas =>
        {
            // One leg is up in the air.
            Drawn.Line(canvas, "M 380 150 L 424 70", "#F3E6D2", 26);
            // Each "v .1" is a stroke a tenth of a unit long but 40 wide, so what one sees of it
            // are the caps of the stroke: two knobs at the end of the bone.
            Drawn.Line(canvas, "M 412 60 v .1 M 440 74 v .1", "#F3E6D2", 40);
            Drawn.Fill(canvas, "M 270 260 Q 300 150 372 128 Q 420 140 408 190 Q 390 260 350 310 Z", "#6B5A62", "#362C33");
            Drawn.Fill(canvas, "M 40 330 Q 40 200 200 186 Q 400 180 452 310 Q 470 430 250 436 Q 50 436 40 330 Z", "#5E4E56", "#2A2228");
            Drawn.Line(canvas, "M 440 366 L 486 380", "#F3E6D2", 24);
            Drawn.Fill(canvas, "M 250 400 Q 300 300 400 326 Q 462 350 440 392 Q 380 430 250 400 Z", "#6B5A62", "#362C33");
            Drawn.Line(canvas, "M 110 290 Q 160 250 230 300 Q 200 350 130 340", "#7C6A72", 14);
            Drawn.Line(canvas, "M 90 250 Q 130 216 190 212", "#9A8790", 16);
            Drawn.Line(canvas, "M 190 390 l 26 -14 l 10 20 M 300 230 l 18 16 l 22 -10", "#FF8A3D", 7);
        });
        // Each triple is x, y and radius. From the foot at y 470 the puffs grow from 20 to 92 at y
        // 200, which gives a thin stem that spreads as it rises.
        Sprite.Paint(Smoke, 512, canvas => Puffs(canvas, (262, 470, 20), (240, 424, 32), (272, 366, 46), (226, 306, 60), (314, 300, 54), (150, 226, 74), (370, 222, 76), (256, 200, 92), (110, 150, 62), (410, 146, 58), (196, 108, 76), (318, 104, 78)));
        // A band across the whole width: 17 puffs 64 apart and 9 behind the scenes' upper edge 128
        // apart both run from x 0 to 1024. The remainders scatter heights and sizes without
        // chance, so the picture is the same at each start. % binds before +, so for i = 2 the
        // height is 400 + 74 % 60 = 414 and the radius 70 + 46 % 34 = 82.
        Sprite.Paint(UnderCeiling, 1024, canvas => Puffs(canvas, [.. Enumerable.Range(0, 17).Select(i => (i * 64f, 400f + i * 37 % 60, 70f + i * 23 % 34)), .. Enumerable.Range(0, 9).Select(i => (i * 128f, 330f, 110f))]));
    }

    // Soft smoke, lit from above, through which one sees a little.
    static void Puffs(SKCanvas canvas, params IReadOnlyList<(float X, float Y, float Size)> puffs)
    {
        // The puffs are drawn at full strength into a layer of their own, and Restore lays that
        // layer down once with this paint's alpha, 225 of 255. Were each circle thin by itself,
        // the places where they overlap would show as darker patches.
        using var thin = new SKPaint { Color = SKColors.White.WithAlpha(225) };
        canvas.SaveLayer(thin);
        // Three passes from dark to light, each over all puffs before the next begins; with the
        // loops the other way round, the dark body of one puff would cover the highlight of its
        // neighbour. In each pass the circle shrinks and moves up and to the left: at size 100 the
        // radii are 100, 80 and 52, and the shifts 0, 10 and 18 to the left and 0, 20 and 36 up.
        foreach (var (light, share, color) in new[] { (0f, 1f, "#7F8698"), (.2f, .8f, "#A3A9B8"), (.36f, .52f, "#C9CDD8") })
            foreach (var (x, y, size) in puffs)
            {
                // The blur grows with the size of the puff and with the light: at size 100 its
                // sigma is 16, 26 and 34, so the small highlights melt into the body while the
                // outline keeps more of its shape.
                using var paint = new SKPaint { IsAntialias = true, Color = (Color)color, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, size * (.16f + light * .5f)) };
                canvas.DrawCircle(x - size * light * .5f, y - size * light, size * share, paint);
            }
        // Has to pair with SaveLayer above: it is this call that puts the finished cloud on the
        // canvas, and without it whatever is drawn later would still go into the layer.
        canvas.Restore();
    }

    /// <summary>
    /// Everything is reckoned from size: at 460 the chicken is 690 wide and about 129 above the
    /// middle, the plate 782 wide and about 120 below it. Without a plate a null goes into the list
    /// in its place; V1 uses that for the chicken that falls on the street.
    /// </summary>
    static Node Brick(float x, float y, float size = 200, bool onPlate = true) => Group("chicken", x, y, 0, 0,
    [
        !onPlate ? null : Pill("plate", 0, -size * .26f, size * 1.7f, size * .24f, Color.White),
        Pic(Burnt, 0, size * .28f, size * 1.5f).Floating(),
    ]);

    // The door of the house, and what comes out of it.
    static Node[] Burning(float x) => [House("🏠", x, 860), Pic(Exit, x + 6, 30, 130)];

    /// <summary>
    /// Each page pairs its spoken lines with a picture, and in the picture later pieces lie over
    /// earlier ones, so the order within a page matters: the hole in the street comes before the
    /// chicken that drops into it. Times within a page are tuned to each other. The chicken's 1.4
    /// and .5 add up to 1.9, the moment the 💥 comes, and the hole follows at 2, so a change to one
    /// of them needs the others changed too.
    /// </summary>
    public Node V1() => Story(
        ([("dad", "Tonight I'm cooking a surprise!")],
            Page(Place.Kitchen,
                Friend("dad", -330, Pose.Cook, 1.15f),
                Table(470, Ground, 620, 200),
                Pic("boiling-pot", 330, -70, 190),
                Pic("🥘", 520, -80, 180),
                Pic("🍲", 690, -80, 170),
                Friend("jun", 820, Pose.Hold, .95f, holds: "🍽️"))),
        ([("dad", "Hello, Grandma? Yes … no … yes …")],
            View(Place.Kitchen, 1.6f, -300, 40,
                Pic("oven", 460, -130, 600),
                Pic(Smoke, 460, 320, 430).Comes(.8f).Grows(1.4f, 1.4f, 2.5f),
                Friend("dad", -360, Pose.Phone, 1.25f, -430).Feels(Feeling.Happy))),
        ([("jun", "Dad, does the surprise smell like shoes?")],
            View(Place.Kitchen, 2, 300, 40,
                Pic(Smoke, 560, 230, 900),
                Friend("dad", 430, Pose.Phone, 1, -400),
                Friend("jun", -330, Pose.Nose, 1.8f, -620).Feels(Feeling.Yucky))),
        ([("mei", "Smoke! There's smoke in the kitchen!")],
            View(Place.Kitchen, 1.4f, -200, 40,
                Pic("oven", 560, -180, 500), Pic(Smoke, 560, 250, 700).Grows(1.3f, .3f, 2),
                Pic(Alarm, -10, 330, 330).Wobbles(12, .3f).Wobbles(12, 1),
                Friend("mei", -500, Pose.Point, 1.4f, -430).FacingRight().Feels(Feeling.Scared))),
        ([("mum", "Leave everything here! You must get out now!")],
            View(Place.Kitchen, 1.3f, 0, 40,
                Friend("jun", 720, Pose.Crawl, 1.1f, -420).Moves(470, -420, .3f, 3),
                Friend("mei", 260, Pose.Crawl, 1.1f, -420).Moves(-20, -420, .3f, 3),
                Friend("mum", -300, Pose.Crawl, 1.2f, -420).Moves(-560, -420, .3f, 3),
                Ceiling())),
        ([("mei", "Hello? 119? Our dinner is on fire!")],
            View(Place.Hills, Mood.Evening, 1.3f, 0, 60,
                House("🏠", 560, 800, -300), Pic(Smoke, 660, 370, 330).Grows(1.3f, .2f, 2),
                Friend("dad", 160, Pose.Hold, .7f, -370, "🥄").Feels(Feeling.Shy),
                Friend("jun", 420, Pose.Think, .7f, -400),
                Friend("mei", -460, Pose.Phone, 1.5f, -520).Feels(Feeling.Worried))),
        ([(Firefighter, "Where is the fire?"), ("jun", "In there! You can go in through the exit.")],
            Page(
                new Backdrop(Place.Hills, Mood.Evening),
                [
                    .. Road(),
                    .. Burning(430),
                    Pic("🚒", -1500, -60, 900).Mirrored().Moves(-560, -60, .1f, 1.2f),
                    Friend(Firefighter, -360, Pose.Ask, .95f).FacingRight(),
                    Friend("jun", 60, Pose.Point, .9f).FacingRight(),
                ])),
        ([(Firefighter, "Give me the fire extinguisher! Psssh!")],
            View(Place.Kitchen, 1.4f, -200, 40,
                Pic("oven", 480, -130, 620),
                Pic(Fire, 480, 220, 420).Grows(.02f, 2, 1),
                Friend(Firefighter, -420, Pose.Hold, 1.15f, -430, Extinguisher),
                Pic("☁️", -60, 60, 240).Comes(1),
                Pic("☁️", 200, 130, 360).Comes(1.5f),
                Pic("☁️", 480, 160, 560).Comes(2))),
        ([(Firefighter, "The fire is out. And … what's this?")],
            View(Place.Kitchen, Mood.Evening, 1.8f, 300, 40,
                Friend(Firefighter, -460, Pose.Eyes, 1.3f, -560).Feels(Feeling.Surprised),
                Table(0, -480, 2150),
                Brick(330, -60, 460),
                Pic(Smoke, 330, 330, 330).Grows(1.2f, .2f, 2))),
        ([("dad", "That's a chicken. I think.")],
            View(Place.Street, Mood.Evening, 1.5f, 200, 60,
                Friend("dad", -420, Pose.Shoulders, 1.2f, -430).Feels(Feeling.Shy),
                Pic("🕳️", 330, -330, 640).Comes(2),
                Brick(330, 160, 420, onPlate: false).Moves(330, -330, 1.4f, .5f),
                Pic("💥", 330, -60, 330).Comes(1.9f))),
        ([(Firefighter, "We have hot water. Do you have noodles?")],
            View(Place.Street, Mood.Evening, 1.3f, -200, 60,
                Pic("🚒", -560, 20, 1150),
                Friend(Firefighter, 60, Pose.Hold, 1.15f, -430, "kettle").Feels(Feeling.Hungry),
                Friend("mum", 620, Pose.Think, 1.1f, -430))),
        ([("jun", "Mmm!")],
            View(Place.Street, Mood.Night, 1.3f, 0, 60, Noodles("dad", Firefighter, "mei", "jun"))))
        .Speaks(Firefighter, with: "grandma");

    /// <summary>
    /// Used for the last page of V1 and the closing page of V8. SideBySide is asked for as many x
    /// values as there are eaters, because Zip stops at the shorter list and would silently leave
    /// out whoever has no x.
    /// </summary>
    static Node Noodles(params string[] eaters) => AsOne(eaters.Zip(SideBySide(eaters.Length, 450), (who, x) => Friend(who, x, Pose.Hold, 1.05f, -430, "🍜").Feels(Feeling.Yummy)));

    /// <summary>What happens now, from a little nearer.</summary>
    static Node Now(Place place, Mood hour, float x, params IEnumerable<IPiece?> with) => View(place, hour, 1.4f, x, 40, with);

    /// <summary>
    /// In the sprite the puffs lie around y 400 of 1024, so about 112 above its middle. At a width
    /// of 2100 that makes some 230, and with the 130 given here the smoke hangs near y 360, high
    /// enough to crawl under.
    /// </summary>
    static Node Ceiling() => Pic(UnderCeiling, 0, 130, 2100);

    public Node V2()
    {
        // Puts everybody on the same ground, y -430. V3 and V6 have a Who of their own with
        // another default size, 1.3 and 1.05 instead of 1.2, so a page that is carried from one
        // scene to another changes its figures unless their size is written out.
        static Node Who(string who, float x, Pose pose, float size = 1.2f, Sprite? holds = null, Sprite? wears = null) => Friend(who, x, pose, size, -430, holds, wears);
        // The order counts: the pages handed to PhotoWall below follow it word by word, from the
        // fire to the exit.
        Word[] words =
        [
            Taught("fire", "Fire is hot, and it eats paper.", "It dances on a candle, but it mustn't dance on the curtains."),
            Taught("smoke", "Smoke goes up. Stay low, get out, and call 119!", "It's grey, and it makes you cough."),
            Taught("alarm", "The alarm is very loud, and that's good.", "It rings, and everybody stands up."),
            Taught("fire extinguisher", "It's red, and it's full of foam.", "Pull, push, psssh!"),
            Taught("exit", "This green door is the exit. It takes us out.", "Where is the way out?"),
        ];
        // One group of three for each entry of words, in the same order: a page, a sentence and a
        // second page. The second page answers the first, as when the candle goes out and only its
        // smoke is left, so the two have to be changed together. A word that is put in, taken out
        // or moved above needs the same done here.
        return PhotoWall("owl", Place.Library, words,
            (Now(Place.LivingRoom, Mood.Night, 0, Table(60, -430, 900, 240), Pic("🕯️", 100, 70, 560).Wobbles(3, .3f).Wobbles(3, 1.2f), Pic("📄", -330, 260, 230).Moves(90, 270, .3f, 1).Grows(.1f, 1.2f, .4f), Who("owl", -660, Pose.Mouth)),
                "Pff! It's out. That's better.",
                Now(Place.LivingRoom, Mood.Night, 200, Table(260, -430, 800, 240), Box(260, -30, 120, 330, 20, "#FFF3DC", "#E8CFA8"),
                    Pic(Smoke, 260, 260, 230).Comes(.2f), Who("owl", -330, Pose.Stand).Feels(Feeling.Proud))),
            (Now(Place.Kitchen, Mood.Day, -200, Pic(Smoke, 100, 230, 900).Grows(1.15f, .1f, 1.6f), Who("jun", 0, Pose.Crawl, 1.25f).Moves(-260, -430, .2f, 2)),
                "Cough, cough! It's only Dad's toast.", Now(Place.Kitchen, Mood.Day, 200, Table(300, -430, 700, 240), Pic("toast", 300, -60, 330), Pic(Smoke, 300, 260, 460), Who("dad", -360, Pose.Shrug).Feels(Feeling.Shy))),
            (Now(Place.Bedroom, Mood.Night, 0, Pic(Alarm, 250, 130, 620).Wobbles(14, .2f).Wobbles(14, .9f).Wobbles(14, 1.6f), Who("bear", -330, Pose.Ears).Wears(Clothes.Pyjamas).Feels(Feeling.Surprised)),
                "Grandpa is running out in his nightcap!",
                Now(Place.Street, Mood.Night, -200, Who("grandpa", -260, Pose.Run, 1.1f, wears: "nightcap").FacingRight().Moves(100, -430, .2f, 1.5f),
                    Who("bear", -760, Pose.Run, .85f, wears: "nightcap").FacingRight().Moves(-480, -430, .2f, 1.5f))),
            (Now(Place.Kitchen, Mood.Day, 200, Who(Firefighter, -430, Pose.Point, 1.1f).FacingRight(), Pic(Extinguisher, 130, -70, 720), Pic("☁️", 520, 130, 430).Comes(.3f)),
                "Psssh! Is that a snowman? No, it's Dad.",
                Now(Place.Kitchen, Mood.Day, -200, Who("dad", 150, Pose.Shrug, 1.2f).OnFace(Pic("☁️", 0, 0, 0), -.35f, 1.2f), Pic("☁️", 150, -120, 560),
                    Who("mouse", -480, Pose.Hold, 1.1f, Extinguisher).Feels(Feeling.Laughs))),
            (Now(Place.LivingRoom, Mood.Day, 0, Box(160, -60, 540, 760, 14, "#FFF6E8", "#E3CFB0"), Box(160, -70, 460, 700, 6, "#BDE8FF", "#FFF3B0"), Flat("door", 340, -70, 130, 700, "#3DA66B", 10), Pic(Exit, 160, 410, 260), Who("panda", -600, Pose.Run, 1).FacingRight().Moves(-160, -430, .1f, 1.4f)),
                "Everybody is out. And who was first? Snail!", Now(Place.Garden, Mood.Day, 200, Who("snail", -160, Pose.Cheer, 1.9f).Feels(Feeling.Proud), Who("panda", 480, Pose.Mouth, 1.1f))));
    }

    // The open lockers of a fire station.
    public Node V3()
    {
        // The numbers in front of the nine cards are 0 to 8, each once, and the pages for
        // HappensNow below go by them and not by the order in which the cards are written. The
        // five questions at the end begin with the name of a card, so a renamed card has to be
        // renamed there too.
        var station = On(Place.SchoolYard, PicturesAndWords.Of(new C6_L16_V3(),
        [
            ("A candle has a little flame. That's all right.", "🕯️", "fire"),
            ("A big fire isn't all right!", Fire, "big fire"),
            ("Get out first! Then call 119.", "📱", "Call 119!"),
        ],
        [
            (5, "smoke", Smoke, "A grey cloud is coming out of the toaster."),
            (2, "firefighter", Doing(Firefighter, Pose.Run), "She's brave, and her boots are big."),
            (8, "fire", Fire, "It's warm, it's bright, and it can bite."),
            (4, "exit", Exit, "A green man is running to a door."),
            (0, "fire engine", "🚒", "It's red and long, and it goes \"nee-naw\"."),
            (7, "fire extinguisher", Extinguisher, "It hangs on the wall, and its tummy is full of foam."),
            (1, "ladder", "🪜", "Up, up, up to the cat on the roof!"),
            (6, "alarm", Alarm, "Nobody can sleep now. Ring, ring!"),
            (3, "helmet", FireHelmet, "It protects your head from falling stones."),
        ],
        ("fire extinguisher", "Foam, please!"),
        ("smoke", "<by=jun>I can't see my own hand!"),
        ("exit", "You must get out now! Where?"),
        ("helmet", "It's on every firefighter's head."),
        ("firefighter", "She's climbing through the window."))
            );
        // Whatever is found goes to work at once.
        static Node Who(string who, float x, Pose pose, float size = 1.3f, Sprite? holds = null, Sprite? wears = null) => Friend(who, x, pose, size, -430, holds, wears);
        // In the order of the three examples given to PicturesAndWords.Of: the little flame, the
        // big fire, the call. The loop below joins them by position only, and an example without a
        // page here would keep its plain card, as Zip ends with the shorter list.
        Node[] examples =
        [
            Now(Place.Party, Mood.Evening, 0, Who("mei", -430, Pose.Clap, 1.25f), Table(330, -430, 900, 200), Pic("🧁", 330, 20, 520), Pic("🕯️", 330, 330, 260)),
            Now(Place.Forest, Mood.Night, 200, Pic(Fire, 130, 0, 620).Wobbles(4, .2f), Pic(Fire, 620, 40, 900).Wobbles(4, .6f), Who("bear", -330, Pose.Run, 1.1f).Feels(Feeling.Scared).Moves(-520, -430, .1f, 1.5f)),
            Now(Place.Hills, Mood.Evening, -200, House("🏠", -330, 860, -330), Pic(Smoke, -230, 400, 330).Grows(1.3f, .2f, 2), Who("mei", 470, Pose.Phone, 1.3f).Feels(Feeling.Worried)),
        ];
        // Works on what PicturesAndWords.Of has already built, so it depends on the names "card"
        // and "right" below each example. Only nodes below an example are destroyed here, so the
        // list of examples that is being walked through stays as it is.
        foreach (var (example, page) in station.Get<C6_L16_V3>()!.tutorTrans!.Children.Zip(examples))
        {
            // The photo is placed relative to "right", and that relative to the example. Both have
            // to stand at zero for a page of World.Width to fill the screen.
            example.Position = example["right"].Position = default;
            example["card"].Destroy();
            // Must come before the new content is put in, as it empties "right" of all it holds;
            // afterwards it would take the photo and the sign with it.
            example["right"].DestroyChildren();
            example["right"].With(Photo(page, 0, 0, World.Width), PicturesAndWords.SignOf(example.Name));
        }
        // Fourteen pages: first one for each card by its number, 0 the fire engine, 1 the ladder,
        // up to 8 the fire; then one for each of the five questions in the order they are asked,
        // from the foam to the firefighter in the window. Whoever gives a card another number has
        // to move its page as well.
        station.Add(HappensNow(station.Get<C6_L16_V3>()!.cardTransList,
            Now(Place.Street, Mood.Evening, 0, Stretched("🚒", -900, -60, 1250, 720).Moves(0, -60, 0, 1.6f), Pic("🎶", 430, 330, 260).Comes(.4f)),
            Now(Place.Hills, Mood.Evening, 200, Near("cottage", 240, -30, 860), Friend("🐈", 240, Pose.Sit, .55f, 290), Who(Firefighter, -240, Pose.Climb, .95f)),
            Now(Place.Garden, Mood.Night, -200, Who(Firefighter, -260, Pose.Cheer, 1.12f).Wears(Clothes.Boots).Feels(Feeling.Proud), Friend("🐈", 330, Pose.Sit, 1, -240).Floating(), Pic("rubber-boots", 330, -240, 560)),
            Now(Place.Mountains, Mood.Day, 0, Who("mei", 0, Pose.Stand, 1.3f, wears: FireHelmet).Feels(Feeling.Surprised), Pic("🪨", 60, 700, 190).Moves(60, 300, .1f, .4f).Moves(560, -330, .5f, .6f)),
            Now(Place.Museum, Mood.Night, 200, Near("open door", 360, -40, 860), Pic(Exit, 360, 430, 260), Who("panda", -560, Pose.Run, 1.2f).FacingRight().Moves(200, -430, .1f, 1.5f)),
            Now(Place.Kitchen, Mood.Day, -200, Table(240, -430, 700, 260), Pic("toast", 240, -60, 330), Pic(Smoke, 240, 230, 620).Comes(.2f), Who("dad", -420, Pose.Shrug).Feels(Feeling.Shy)),
            Now(Place.Bedroom, Mood.Night, 0, Pic(Alarm, 0, 330, 360).Wobbles(14, 0).Wobbles(14, .7f), Who("grandpa", -480, Pose.Ears, 1.2f, wears: "nightcap"), Who("bear", 480, Pose.Jump, 1.15f, wears: "nightcap")),
            Now(Place.Kitchen, Mood.Day, 200, Who(Firefighter, -480, Pose.Hold, 1.1f, Extinguisher).FacingRight(), Pic("☁️", -60, 0, 330).Comes(.2f), Who("fox", 420, Pose.Head, 1.2f).OnFace(Pic("☁️", 0, 0, 0), -.35f, 1.1f)),
            Now(Place.CampSite, Mood.Night, -200, Pic("campfire", 160, -160, 640), Who("bear", -430, Pose.Hold, 1.25f, "marshmallow").Feels(Feeling.Yummy)),
            Now(Place.Garden, Mood.Day, 0, AsOne(SideBySide(4, 420).Select((x, i) => Pic("☁️", x, -300 + i % 2 * 60, 620).Comes(.1f * i))), Who("bear", 0, Pose.Cheer, 1.25f)),
            Now(Place.Room, Mood.Evening, 200, Who("jun", 0, Pose.Eyes, 1.3f), Ceiling().Moves(0, -40, .1f, 1.5f)),
            Now(Place.Classroom, Mood.Day, 0, Near("open door", -330, -40, 900), Pic(Exit, -330, 430, 280), Who("snail", 330, Pose.Stand, 1.9f).Feels(Feeling.Proud)),
            Now(Place.Street, Mood.Day, -200, AsOne(new[] { Firefighter, "snail", "fox" }.Select((who, i) => Who(who, i * 500 - 500, Pose.Cheer, 1.1f, wears: FireHelmet)))),
            Now(Place.Street, Mood.Evening, 0,
                Flat("wall", 0, 0, 1960, 1100, "#E9B27C", 0), Box(200, 130, 760, 760, 30, "#FFFFFF", "#DDE3EE"), Box(200, 130, 660, 660, 14, "#FFE9A8", "#F2B95C"),
                Near("curtain", -60, 130, 640), Near("curtain", 460, 130, 640).Mirrored(), Pic("🪜", -420, -140, 800),
                Friend(Firefighter, 200, Pose.Sit, 1, -420).Feels(Feeling.Happy).Meant(), Plank(200, -262, 860, 60))));
        // The 0 puts the lockers first among the children and so behind all the cards. Added
        // without it, like the pages above, the wall would cover them.
        station.Add(Group("station", 0, 0, 0, 0,
            Flat("wall", 0, 0, 1960, 1100, "#D9574F", 0),
            Flat("lockers", 0, 65, 1880, 740, "#B8433D", 40),
            Flat("floor", 0, -460, 1960, 190, "#C9D3E0", 0)), 0);
        return station;
    }

    // Whatever she gets she has on, or in her hand, when the next call comes.
    public Node V4()
    {
        // The red is used twice on purpose: it dyes the boot on the card and the one shoe she
        // wears on the first page of used, where Fox runs away with the other. One colour alone
        // can't be changed without breaking the pair.
        const string pyjamas = "#A8D8FF", red = "#F2385F";
        var boot = Dyed("🥾", red);
        // hasCoat chooses between two figures, and each of them reads only some of the other
        // flags. With the coat she is the Firefighter in boots, and only hasGloves counts; without
        // it she is the Woman in pyjamas, and hasBoots and hasHelmet count. So the "boots" call,
        // with three times false, shows her barefoot with nothing on her head, and the "coat" call
        // shows boots, helmet and pyjamas. The clothes add up from call to call, which is why the
        // first four calls can't change places.
        static Node She(Pose pose = Pose.Stand, bool hasBoots = true, bool hasHelmet = true, bool hasCoat = true, bool hasGloves = true) => hasCoat
            ? Friend(Firefighter, -400, pose, .86f, -170).Wears(hasGloves ? Clothes.Boots | Clothes.Gloves : Clothes.Boots)
            : Friend(Woman, -400, pose, .86f, -170, wears: hasHelmet ? FireHelmet : null)
                .Dressed(pyjamas, pyjamas).Wears(hasBoots ? Clothes.Boots : Clothes.Barefoot);
        // What happened is only heard on the phone, and seen when she is there.
        static Node[] Called(float engine = 400) => [Pic("🚒", engine, 90, 460).Floating(), She(Pose.Phone)];
        (string Name, Sprite Picture, Place Where, string Line, Node[] Seen)[] calls =
        [
            ("boots", boot, Place.Bedroom, "Ding, ding! She's jumping out of bed. Her feet first!",
                [Pic("🛏️", 380, 60, 520), Big("🔔", 380, 390, 200), She(Pose.Jump, false, false, false)]),
            ("helmet", FireHelmet, Place.Street, "Now something hard and red for her head.",
                [
                    Pic("🚒", 400, 90, 460).Floating(),
                    She(hasHelmet: false, hasCoat: false),
                ]),
            ("coat", "🧥", Place.Park, "It's a cold night. Something thick, please!",
                [Pic("🌙", 400, 400, 230), Pic("❄️", 130, 260, 150), Pic("❄️", 330, 60, 120), She(Pose.Shoulders, hasCoat: false)]),
            ("gloves", "🧤", Place.Room, "Her hands mustn't touch the hot door.", [Pic("🚪", 270, 110, 600), She(Pose.Think, hasGloves: false)]),
            ("ladder", "🪜", Place.Hills, "The cat is sitting high up on the tower.", Called()),
            ("torch", "🔦", Place.Street, "The museum is calling. The corridor is dark!", Called(360)),
            ("fire extinguisher", PictureOf("fire extinguisher"), Place.Park, "There's a little fire in the kitchen bin!", Called()),
            ("saw", "🪚", Place.Street, "There's a tree across the road!", Called(360)),
            ("radio", "📻", Place.Garden, "She wants to tell her team, \"The cat is fine!\"", [Pic("sleeping-cat", 380, 20, 380), Pic("❤️", 560, 260, 150), She(Pose.Clap)]),
            ("tea", "🍵", Place.Street, "And now? Something hot to drink!", [Pic("🚒", 400, 90, 560), She(Pose.Shoulders)]),
        ];
        // From the coat and gloves on she wears the full dress, so the pages for the first two
        // calls draw the Woman directly instead of going through here.
        static Node Uses(float x, Pose pose, float size = 1.12f, Sprite? holds = null) => Friend(Firefighter, x, pose, size, -430, holds).Wears(Clothes.Boots | Clothes.Gloves);
        // Page i shows what comes of calls[i], and replies[i] below is what is said about it. The
        // three lists have ten entries each and are joined by position, so a new call needs a page
        // and a reply at the same index.
        Node[] used =
        [
            // Fox has the other one.
            Close(Place.SchoolYard, Mood.Night, Friend(Woman, -260, Pose.Kick, 1.3f, -430).Dressed(pyjamas, pyjamas, shoes: red, otherShoe: "#9A6249").Feels(Feeling.Surprised),
                Friend("fox", 100, Pose.Run, 1.2f, -430, boot).FacingRight().Moves(480, -430, .1f, 1.4f)),
            Close(Place.Street, Mood.Night, 200, Friend(Woman, -60, Pose.Shrug, 1.2f, -430, wears: FireHelmet).Dressed(pyjamas, pyjamas).Wears(Clothes.Boots).Feels(Feeling.Laughs), Pic("🪨", -60, 700, 260).Moves(-60, 390, .1f, .3f).Moves(560, -300, .4f, .6f)),
            Close(Place.Park, Mood.Night, -200, Uses(-200, Pose.Hug, 1.12f).Wears(Clothes.Boots).Feels(Feeling.Happy), Friend("🐧", 200, Pose.Cheer, 1.3f, -430), Pic("❄️", 620, 260, 230)),
            Close(Place.Room, Mood.Night, Pic(Fire, 480, -120, 560), Uses(-330, Pose.OpenADoor, 1.12f).FacingRight()),
            Close(Place.Hills, Mood.Night, 200, Pic("clock-tower", 160, -20, 1050), Friend(Firefighter, -60, Pose.Climb, .5f, -330).Meant(), Pic("🐈", 160, 410, 230).Moves(330, 40, .5f, .5f)),
            Close(Place.Museum, Mood.Night, Dark(), Oval(330, -60, 900, 900, "#FFF3B0"), Friend("mouse", 330, Pose.Eat, 1.5f, -400, "🧀").Feels(Feeling.Surprised), Uses(-560, Pose.Hold, 1.15f, "🔦").FacingRight()),
            Close(Place.Kitchen, Mood.Night, -200, Uses(-450, Pose.Hold, 1.12f, Extinguisher).FacingRight(), Pic("☁️", -40, 30, 360).Comes(.2f), Friend("dad", 400, Pose.Shrug, 1.1f, -430).OnFace(Pic("☁️", 0, 0, 0), -.35f, 1.1f), Pic("🗑️", 760, -250, 330)),
            Close(Place.Forest, Mood.Night, 200, Uses(-360, Pose.Hold, 1.12f, "🪚").FacingRight(), Pic("🪵", 120, -240, 420), Pic("🪵", 480, -240, 420), Friend("snail", 720, size: 1.1f, y: -430).FacingRight().Moves(820, -430, .2f, 2)),
            Close(Place.Garden, Mood.Night, -200, Pic("📻", 330, -170, 560), Friend("🐈", -330, Pose.Cheer, 1.5f, -430), Says("Meow!", 0, 300, 520)),
            Close(Place.Street, Mood.Night, Pic("🚒", 330, -60, 900), Friend(Firefighter, -430, Pose.Drink, 1.12f, -430, "🍵").Feels(Feeling.Content), Pic("sleeping-cat", 330, 330, 300), Pic("💤", 560, 420, 170).Comes(.4f)),
        ];
        // The card lies where she stands.
        var place = Group("firefighter", -200, 20, 1300, 900, new Shape { Color = Color.Clear }, Later("right", AsOne()));
        // An answer is the card's name, a comma and the name of the place, as in
        // "boots,firefighter". There is only the one place here, so it is the card alone that
        // decides. The second half has to stay equal to the name given to place above, and no name
        // may hold a comma.
        var part = new C6_L16_V4
        {
            dragMode = ITemDragDropMode.SlotItemShowAndReturn,
            slot = place,
            rest = .6f,
            replies =
            [
                "Oops! Fox has the other boot.", "Boing! It was only a stone.", "What a warm coat! The penguin likes it, too.", "Slowly, slowly! The door is open.", $"<by={Firefighter}>Jump, little cat! I've got you.",
                "It's only a mouse, and her cheese.", "Psssh! Oh, sorry, Dad.", "The road is clear. After you, Snail!", "Hello, team! The cat says \"meow\".", "Aah! Good night, everybody.",
            ],
            problems = [.. calls.Select(c => Ask(c.Line, $"{c.Name},firefighter"))],
        };
        PlacesFor(part, place);
        // Deals the cards in another order than the calls: position 0 gets calls[3], the gloves.
        // The pairs given to FewAtOnce below, one for each call, fit these positions and not the
        // numbers of the calls: the boots lie at position 2 and have "0,8" beside them, while
        // calls[0] would be the boots themselves. None of the pairs names the card its call asks
        // for, so after a change of order they have to be worked out again.
        int[] order = [3, 8, 0, 6, 4, 9, 1, 7, 2, 5];
        part.dragItems = [.. order.Select(i => new Card { _identifier = calls[i].Name })];
        const float size = 256;
        // Card i takes its name and picture from calls[order[i]], just as dragItems[i] does; the
        // two lists go through the same order, or a card would look like one thing and count as
        // another. The two "Holding" looks are wrapped in Later, so at first only "Normal" is
        // seen, and "Holding" is 30 larger than the rest.
        part.dragItemList = [.. order.Select(i => Group(calls[i].Name, 0, 0, size, size,
            new Shape { Color = Color.Clear },
            Group("back", 0, 0, 0, 0),
            Group("face", 0, 0, 0, 0),
            Look("Normal", calls[i].Picture, Color.Clear, size),
            Later(Look("Holding2", calls[i].Picture, "#E6F7DF", size)),
            Later(Look("Holding", calls[i].Picture, Color.Yellow, size + 30)),
            WrongSign(110)))];
        // Ten homes, but only three different spots: i % 3 gives the heights 270, -15 and -300.
        // That is enough because three cards are out at a time, and it fits the locker, whose two
        // planks at 130 and -155 lie between those heights.
        Node[] homes = [.. part.dragItemList.Select((card, i) => Home(card, 780, 270 - i % 3 * 285))];
        // From back to front: what the call shows, the place for the card, the locker, the cards,
        // and last the pages of what happened, which thus cover everything. The calls are drawn
        // small and then enlarged by 1.2 and moved by -226, so her feet, at -170 in She, come to
        // -204 - 226 = -430, the ground that the pages in used stand on.
        return On(Place.Street, Scene(part,
            new Node("calls") { With = { new TurnsWithQuestions(), calls.Select(c => Later(View(c.Where, Mood.Night, 1.4f, 0, 40, AsOne(c.Seen).Sized(1.2f).At(-100, -226)))) } }.Fill(),
            place,
            // Her locker stands open.
            AsOne([Box(780, -15, 320, 880, 20, "#D9574F", "#A63A38"), Box(780, -15, 276, 836, 12, "#FFE9D6", "#F2C9AE"), .. Enumerable.Range(0, 2).Select(i => Plank(780, 130 - i * 285, 276, 22))]),
            Group("things", 0, 0, 0, 0, [FewAtOnce.Of(part.dragItemList, homes, 3, ["0,8", "0,3", "0,5", "3,9", "7,9", "1,4", "0,4", "0,4", "5,9", "3,8"]), .. homes]),
            HappensNow([place], used))).In(Mood.Night);

        // Larger than the page, so no edge shows. It darkens only what comes before it: in the
        // museum the ray of the torch, the mouse and she herself are listed after it and stay
        // bright.
        static Node Dark() => Flat("dark", 0, 0, 2000, 1120, "#0E1230E0", 0);

        // The picture takes nine tenths of the size, about 230 of 256, so that a rim of the
        // coloured panel is left around it; with a clear colour only the picture is seen.
        static Node Look(string name, Sprite picture, Color color, float size) => Group(name, 0, 0, size, size, new Shape { Color = color, Radius = 60 }, Pic(picture, 0, 0, size * .9f));
    }

    /// <summary>
    /// Told like V1, with the Teacher speaking where V1 has the Firefighter. The same pieces of
    /// classroom are put together anew for each page, so nothing that moves on one page carries
    /// over to the next.
    /// </summary>
    public Node V5()
    {
        static Node Miss(float x, Pose pose, float size = 1.1f, float y = -420) => Friend(Teacher, x, pose, size, y);
        // The sign hangs 20 to the left of the door's middle and goes wherever the door goes, so
        // the pages that use it can't show the one without the other.
        static Node Way(float x) => AsOne(Near("open door", x, -70, 720), Pic(Exit, x - 20, 400, 260));
        // On the page where they walk, the three start 330 apart and end 310 apart: Fox goes from
        // -210 to -90, Mei from -540 to -400 and Panda from -870 to -710. They all take the same
        // time, so they close up a little but keep their order, and nobody overtakes.
        return Story(
            ([(Teacher, "Fire alarm! You must get out now!")],
                View(Place.Classroom, 1.4f, 200, 40, Pic(Alarm, 20, 280, 430).Trembles(), Miss(-480, Pose.Shout, 1.2f), Friend("fox", 480, Pose.Ears, 1.15f, -420).Feels(Feeling.Surprised))),
            ([("fox", "Me first! Me first!")],
                View(Place.Classroom, 1.7f, -300, 40, Way(560), Friend("fox", -600, Pose.Run, 1.45f, -470).FacingRight().Moves(60, -470, .2f, 1.4f))),
            ([(Teacher, "Don't run! Walk to the exit.")],
                View(Place.Classroom, 1.3f, -200, 40, [Way(700), Miss(300, Pose.Refuse), .. new[] { "fox", "mei", "panda" }.Select((who, i) => Friend(who, -210 - i * 330, Pose.Walk, 1, -420).FacingRight().Moves(-90 - i * 310, -420, .3f, 2.5f))])),
            ([("bear", "I'm coming!")],
                View(Place.Classroom, 2, 0, 40, Friend("bear", 420, Pose.Carry, 1.25f, -420, "🪴").Feels(Feeling.Effort).Moves(-200, -420, .2f, 2))),
            ([(Teacher, "Bear! You must leave your things here.")],
                View(Place.Classroom, 1.6f, -200, Miss(-460, Pose.Explain, 1.2f), Friend("bear", 260, Pose.Carry, 1.25f, -420, "🪴").Feels(Feeling.Surprised))),
            ([("bear", "The plant, too? She's very young!")],
                View(Place.Classroom, 2.2f, 300, 40, Friend("bear", 0, Pose.Hold, 1.9f, -760, "🪴").Feels(Feeling.Sad))),
            ([("snail", "Hello! I'm here already.")],
                View(Place.SchoolYard, Mood.Day, 1.2f, Friend("snail", 420, Pose.Wave, 2.1f, -420).Feels(Feeling.Proud), Miss(-700, Pose.Head, .9f, -380),
                    Friend("fox", -380, Pose.Head, .85f, -400).Feels(Feeling.Surprised), Friend("bear", -80, Pose.Head, .85f, -380).Feels(Feeling.Surprised))),
            ([(Teacher, "How did you do that?")],
                View(Place.SchoolYard, 1.8f, -300, 40, Miss(-380, Pose.Ask, 1.5f, -560), Friend("snail", 480, Pose.Stand, 1.7f))),
            ([("snail", "My class begins tomorrow. I start early!")],
                View(Place.SchoolYard, Mood.Day, 1.5f, Friend("snail", 0, Pose.Stand, 2.4f, -420).Feels(Feeling.Happy), Friend("fox", -640, Pose.Laugh, 1.05f, -420), Friend("bear", 640, Pose.Laugh, 1.05f, -420))))
            .Speaks(Teacher, with: "mum");
    }

    // Each piece of news fills the screen, with its headline above.
    public Node V6()
    {
        static Node Who(string who, float x, Pose pose, float size = 1.05f, Sprite? holds = null, Sprite? wears = null) => Friend(who, x, pose, size, -430, holds, wears);
        // The second picture holds only the lights and lies exactly on the first, so place and
        // size have to be the same in both.
        static Node Bakery() => AsOne(Pic("bakery on the street", -60, -120, 640), Pic("lights of the bakery", -60, -120, 640));
        // Lifts the cake by .47 of its size, so that it stands on the ground at -430 whether it is
        // large or small: at 760 its middle comes to about -73, at 640 to about -129.
        static Node Cake(float x, float size) => Pic("🎂", x, -430 + size * .47f, size);
        (string Line, string Answer, Node Now, Node Then)[] news =
        [
            ("There is [smoke] over the bakery.", "smoke",
                Now(Place.Hills, Mood.Evening, 0, Bakery(), Who("fox", -640, Pose.PointUp, .8f).FacingRight().Feels(Feeling.Surprised)),
                Now(Place.Hills, Mood.Evening, 200, Pic(Smoke, -160, 330, 400).Grows(1.3f, .2f, 2), AsOne(Bakery()).At(-100, 0), Who("👨🏻‍🍳", 520, Pose.Hold, 1.05f, Dyed("🥖", "#4A3A36")).Feels(Feeling.Shy))),
            ("It isn't a big [fire]. It's a cake!", "a fire",
                Now(Place.Party, Mood.Evening, -200, Cake(120, 760), Who(Firefighter, -560, Pose.Hold, .9f, Extinguisher).Feels(Feeling.Surprised)),
                Now(Place.Party, Mood.Evening, 200, Cake(0, 640), Who(Firefighter, -600, Pose.Eat, 1.12f, "🍰").Feels(Feeling.Yummy), Who("grandma", 600, Pose.Laugh, 1.15f))),
            ("The [alarm] has woken the whole street.", "alarm",
                Now(Place.Street, Mood.Night, 200, Who("grandpa", -640, Pose.Mouth, .9f, wears: "nightcap"), Who("bear", -130, Pose.Stand, .9f, wears: "nightcap").Feels(Feeling.Tired), Who("rabbit", 360, Pose.Shrug, .95f).Wears(Clothes.Pyjamas)),
                Now(Place.Street, Mood.Night, -200, Pic(Alarm, 0, 230, 520).Wobbles(14, .1f).Wobbles(14, .8f).Wobbles(14, 1.5f),
                    Who("grandpa", -650, Pose.Run, 1.1f, wears: "nightcap").FacingRight(), Who("bear", 620, Pose.Jump, 1.1f, wears: "nightcap"))),
            ("They're running to the [exit] with the cake.", "exit",
                Now(Place.Museum, Mood.Night, 0, Near("open door", 340, -60, 740), Who("fox", -160, Pose.Carry, 1, "🎂").FacingRight(), Who("mei", -640, Pose.Walk, 1).FacingRight()),
                Now(Place.Museum, Mood.Night, 0, Near("open door", 600, -60, 740), Pic(Exit, 600, 390, 260), Who("fox", -30, Pose.Run, .95f, "🎂").FacingRight().Moves(200, -430, .1f, 2),
                    Who("mei", -480, Pose.Run, .95f).FacingRight().Moves(-250, -430, .1f, 2), Who("panda", -900, Pose.Run, .95f).FacingRight().Moves(-670, -430, .1f, 2))),
            ("The red [fire extinguisher] is full of foam.", "fire extinguisher",
                Now(Place.Kitchen, Mood.Day, -200, Who("grandpa", -130, Pose.PointUp, 1.1f)),
                Now(Place.Kitchen, Mood.Day, 200, Pic(Extinguisher, 330, 60, 620).Wobbles(8, .3f), Who("grandpa", -330, Pose.Clap, 1.2f).Feels(Feeling.Proud), Pic("☁️", -760, -300, 430))),
            ("The [firefighter] has a new friend.", "firefighter",
                Now(Place.Street, Mood.Night, -200, Pic("sleeping-cat", 0, -230, 560), Pic("💤", 280, 60, 200)),
                Now(Place.Street, Mood.Night, 200, Who(Firefighter, -300, Pose.Hug, 1.15f).Feels(Feeling.Happy), Friend("🐈", 300, Pose.Cheer, 1.6f, -430), Pic("❤️", 0, 300, 240).Comes(.6f))),
        ];
        // The words in brackets are the gaps, but what counts as right is Answer, which has to be
        // the name of one of the six cards: for the cake the gap reads "fire" and the card is
        // called "a fire". Each question gets an empty AsOne() as its picture here, because the
        // real pages are hung in further down. The pairs set as beside right after this are
        // positions in this list of cards, and none of them holds the card that its question asks
        // for.
        var quiz = Screens.Of(new C6_L16_V6(), "Good evening! Here is the news. Oh, some words are missing!", null,
            [
                ("alarm", Alarm), ("smoke", Smoke), ("firefighter", Doing(Firefighter, Pose.Wave)), ("exit", Exit), ("a fire", Fire), ("fire extinguisher", Extinguisher),
            ],
            [.. news.Select(n => (n.Line, n.Answer, AsOne()))]);
        // Nothing else that lies there could be meant, too.
        quiz.Below<FewAtOnce>()!.beside = ["0,2", "0,2", "3,5", "0,5", "0,3", "0,4"];
        // The same component that was given to Screens.Of, taken back from the finished tree,
        // since its lists of places and screens are filled only by then.
        var part = quiz.Get<C6_L16_V6>()!;
        // All of these move by the same amount, so the place for the card stays on the gap and the
        // answers stay on the screens. It has to happen before the photos are added below, because
        // their offset is worked out from where slotObj stands then. The cast only gives the list
        // a type to loop over.
        foreach (var piece in (Node[])[part.slotItemList[0], part.slotObj1!, part.slotObj!, .. part.screenTrans]) piece.Position += new Vector2(100, 725);
        part.slotItemList[0].Size = new(1400, 150);
        quiz["ledge"].Destroy();
        quiz["cards"].Sized(.8f).At(238, -140);
        // One page for each question, in the order of news, put in at 0 so that it lies behind the
        // headline and the cards.
        quiz.Add(WithEachQuestion(news.Select(n => n.Now)), 0);
        // What has happened lies on top of all.
        quiz.Add(part.slotObj!);
        // The children of slotObj come in the order of the questions, so each is joined with its
        // news by position. The photo sits inside an answer that sits inside slotObj, and taking
        // away both positions brings it back to the middle of the quiz: as slotObj was raised by
        // 725 above, the photo goes down by as much. This holds only while neither of the two is
        // scaled.
        foreach (var (answer, story) in part.slotObj!.Children.Zip(news))
            answer.Add(Photo(story.Then, -answer.Position.X - part.slotObj.Position.X, -answer.Position.Y - part.slotObj.Position.Y, World.Width));
        return On(Place.Street, quiz);
    }

    // Four words that cross each other. A cell is called by its column and row.
    public Node V7()
    {
        // The distance from cell to cell. The cells, their lights and the number buttons are all
        // placed by it through At, so the whole grid shifts together when it is changed.
        const float step = 92;
        // Column 0, row 0 is at -552, 326; columns go to the right and rows go down, against the
        // direction of y. The "s" of "smoke", column 0 and row 4, comes to -552, 326 - 368 = -42.
        // A column or row of -1 is fine too, and the number buttons make use of it.
        static Vector2 At(int column, int row) => new(-552 + column * step, 326 - row * step);
        (string Word, int Column, int Row, bool IsDown, string Clue, Node Clued)[] words =
        [
            ("smoke", 0, 4, false, "It's grey, it goes up, and it tickles your nose.",
                View(Place.Kitchen, 1.6f, 0, 40, Pic("boiling-pot", 0, -190, 560), Pic(Smoke, 0, 230, 620))),
            ("alarm", 1, 0, true, "It goes \"Ring!\" and you jump.",
                View(Place.Bedroom, Mood.Night, 1.4f, 200, 40, Friend("bear", -330, Pose.SleepInBed, 1.3f, -430), Pic(Alarm, 480, 180, 560))),
            ("exit", 4, 4, true, "You look for it when you want to go out.",
                View(Place.Museum, Mood.Night, 1.4f, 0, 40, Near("open door", 0, -180, 720), Pic(Exit, 0, 330, 420))),
            ("fire", 3, 6, false, "It needs wood, and it hates water.",
                View(Place.CampSite, Mood.Night, 1.4f, 200, 40, Pic("campfire", 0, -30, 860))),
        ];
        (string Letter, int Column, int Row)[][] letters =
            [.. words.Select(w => w.Word.Select((letter, i) => ($"{letter}", w.Column + (w.IsDown ? 0 : i), w.Row + (w.IsDown ? i : 0))).ToArray())];
        // Where two words cross, both give the same letter, column and row, and Distinct leaves
        // one of them. The four words have 18 letters and cross three times, at "m", "e" and "i",
        // so 15 cells remain. If a changed word brought another letter to a crossing, the two
        // wouldn't be equal, and two cells would lie on one spot.
        var cells = letters.SelectMany(l => l).Distinct().ToArray();
        // A hyphen and not a comma, because the comma in an answer already parts the letter from
        // the cell: "m,1-4" is the "m" in column 1, row 4. WordPuzzle.Fits puts the same text
        // together again to compare, so the name of the cell and the answer must both come from
        // here.
        static string Called((string Letter, int Column, int Row) cell) => $"{cell.Column}-{cell.Row}";
        // Empty at first; copyItem puts its fresh copies of the letters into it. It stands at zero
        // beside the templates in the scene, so a copy appears just where its template lies.
        var bank = Group("bank", 0, 0, 0, 0);
        // One letter counts for each cell, and a full cell takes none again, so the count reaches
        // this number exactly when the last cell is filled.
        var part = new WordPuzzle { dragMode = ITemDragDropMode.SlotMultiItem, wordMaxCount = cells.Length, DragParentTrans = bank };
        // One question for each cell, in the order of cells. Question k, cells[k] and
        // slotItemList[k] therefore belong together, and the numbers in selectedNumber can be used
        // for all three. Only the first question carries a text, the task for the whole puzzle.
        part.problems = [.. cells.Select(c => new Question { _answer = $"{c.Letter},{Called(c)}" })];
        const string task = "Four words are hiding here. Tap a number!";
        (part.problems[0]._questionText, part.problems[0]._questionAudio) = (task, Spoken(task));
        // Tuples are compared by value, so IndexOf finds a crossing cell from either word. The
        // result is "0,1,2,3,4" for "smoke", "5,6,7,8,1" for "alarm", "4,9,10,11" for "exit" and
        // "12,10,13,14" for "fire": 1, 4 and 10 appear twice, and so a letter at a crossing counts
        // for both words.
        part.selectedNumber = [.. letters.Select(word => string.Join(',', word.Select(letter => Array.IndexOf(cells, letter))))];
        (part.ProbelmDescription, part.ProblemAudio) = ([.. words.Select(w => w.Clue)], Spoken(words.Select(w => w.Clue)));
        // Keeps the order of cells, on which selectedNumber relies. Each cell holds its letter out
        // of sight from the start, under the small letter as its name; the capital is only for the
        // eye, and a capital in the name would match neither the card nor the answer. The cell is
        // 86 wide, which leaves a gap of 6 to the next.
        PlacesFor(part, [.. cells.Select(c => Group(Called(c), At(c.Column, c.Row).X, At(c.Column, c.Row).Y, step - 6, step - 6,
            new Shape { Color = Color.White, Radius = 20, Border = 5, BorderColor = "#9DB0CE" },
            Later(c.Letter, Text(c.Letter.ToUpperInvariant(), 66, 0, 0, 84, weight: 800))))]);
        // Where a word begins stands its number.
        part.Buttons = [.. words.Select((w, i) =>
        {
            // One cell before the word begins, to its left when it goes across and above it when
            // it goes down. "smoke" gets its number at column -1, row 4 and "alarm" at column 1,
            // row -1. That cell must not belong to another word, or the button would lie on a
            // letter.
            var at = At(w.Column - (w.IsDown ? 0 : 1), w.Row - (w.IsDown ? 1 : 0));
            return Pill($"word {i + 1}", at.X, at.Y, 80, 80, Color.Orange,
                Later("right", Pill("", 0, 0, 96, 96, Color.Green)),
                Text($"{i + 1}", 58, 0, 0, 80, color: Color.White, weight: 800));
        })];
        // The identifier is the index of the word as text. buttonCallBack turns it back with
        // int.Parse and uses it for the marks, the clues and selectedNumber, so it has to be a
        // plain number, and these lists have to follow the order of words.
        part.ButtonCards = [.. words.Select((_, i) => new Card { _identifier = $"{i}" })];
        // The lights are 108 wide and lie under the cells of 86, so a yellow rim of 11 is left
        // around each letter of the chosen word. The clue's photo has the place and width of the
        // firefighter in the window and covers her while the word is chosen. Only one mark is
        // shown at a time, and IsWhole reads from it whether its word is still the chosen one.
        part.highlightTrans = [.. words.Select((w, i) => Later(Group(w.Word, 0, 0, 0, 0,
            [
                .. letters[i].Select(l => Flat("light", At(l.Column, l.Row).X, At(l.Column, l.Row).Y, step + 16, step + 16, Color.Yellow, 26)),
                Photo(w.Clued, 490, 218, 744),
            ])))];
        // Twelve letters for fifteen cells: "a", "e" and "r" are needed twice but lie there once,
        // which is enough because copyItem renews the bank after each right letter.
        string[] all = [.. cells.Select(c => c.Letter).Distinct().Order(StringComparer.Ordinal)];
        part.dragItems = [.. all.Select(letter => new Card { _identifier = letter })];
        // Both lists begin as the same nodes, the hidden templates. copyItem then replaces
        // dragItemList with copies and leaves DragItemTranStore alone, so the templates remain for
        // the next round. They have to follow the order of dragItems, since each copy gets its
        // card by position.
        part.DragItemTranStore = part.dragItemList = [.. all.Zip(InRows(all.Length, 6, 130, 130, 470, -150), (letter, at) =>
            Later(Group(letter, at.X, at.Y, 114, 114,
                new Shape { Color = "#FFE08A", Bottom = Color.Yellow, Radius = 28, Shadow = 8 },
                Text(letter.ToUpperInvariant(), 76, 0, 0, 110, weight: 800),
                Group("face", 0, 0, 0, 0),
                WrongSign(80))))];
        // What a word means happens as soon as it is whole, and Snail is always there first.
        Node[] happens =
        [
            View(Place.Kitchen, 1.4f, 0, 40, Friend("dad", -460, Pose.Nose, 1.15f, -430).Feels(Feeling.Yucky), Pic("boiling-pot", 160, -170, 520), Pic(Smoke, 160, 260, 760).Grows(1.3f, .2f, 1.6f)),
            View(Place.Bedroom, Mood.Night, 1.4f, 200, 40, Pic(Alarm, 0, 230, 560).Wobbles(14, .1f).Wobbles(14, .8f),
                Friend("grandpa", -520, Pose.Ears, 1.15f, -430, wears: "nightcap"), Friend("snail", 420, Pose.Stand, 1.6f, -430).FacingRight().Moves(760, -430, .2f, 2)),
            View(Place.Classroom, 1.4f, 0, 40, Near("open door", 300, -40, 900), Pic(Exit, 300, 430, 280),
                Friend("snail", 620, Pose.Cheer, 1.7f, -430).Feels(Feeling.Proud), Friend("fox", -700, Pose.Run, 1.2f, -430).FacingRight().Moves(-160, -430, .1f, 1.2f)),
            View(Place.CampSite, Mood.Night, 1.4f, 200, 40, Pic("campfire", 60, -120, 760), Friend("bear", -560, Pose.Hold, 1.2f, -430, "marshmallow"), Friend("snail", 620, Pose.Stand, 1.6f, -430).Feels(Feeling.Yummy)),
        ];
        // Must run after PlacesFor and after the marks are made, as it looks into both. happens[i]
        // belongs to words[i] by position.
        var seen = AsOne(words.Select((w, i) =>
        {
            // Stays hidden until IsWhole shows it, and leaves 1.7 after that, so the puzzle is
            // free again without a touch.
            var page = Later(AsOne(Photo(happens[i], 0, 0, World.Width)).Leaves(1.7f));
            // The hidden letters inside the cells, not the cells themselves: a letter that becomes
            // active is the sign that its cell is filled. Words that cross share the node at the
            // crossing, so one letter can be the last one for both.
            Node[] written = [.. letters[i].Select(l => part.slotItemList[Array.IndexOf(cells, l)][l.Letter])];
            return AsOne(new IsWhole { letters = written, then = page, mark = part.highlightTrans[i] }, page);
        }));
        // It is the last thing in the scene and so lies over the letters and cells. If it took
        // touches, its pages would catch those that are meant for the puzzle.
        seen.Touchable = false;
        // It's written on the side of the fire engine, and what its clues tell is seen in the window.
        return On(Place.Street, Scene(part,
        [
            Box(0, 30, 2100, 900, 60, "#F0555A", "#C2343F"), Box(0, -395, 2100, 50, 10, "#8D97AD", "#5C667E"), Box(0, 455, 2100, 50, 20, "#FFE27A", "#F2B33D"),
            .. new[] { -840, 840 }.Select(x => AsOne(Oval(x, -430, 320, 320, "#4A5168", "#2F3550"), Oval(x, -430, 150, 150, "#E3E9F1", "#9DB0CE"))),
            Box(490, 218, 792, 466, 50, "#FFFFFF", "#DDE3EE"),
            Photo(View(Place.Street, 1.6f, 200, 40, Friend(Firefighter, 0, Pose.Wave, 1.6f, -700)), 490, 218, 744),
            .. part.highlightTrans,
            .. part.slotItemList,
            .. part.Buttons,
            .. part.DragItemTranStore,
            bank,
            seen,
        ]));
    }

    // A street with places that wait for something. What each gets changes it for good.
    // Each thing is missing on a page of its own, and with it everybody is safe.
    public Node V8()
    {
        // The third argument is what she wears and the fourth what she holds, the other way round
        // than in Friend and in the Who of the other scenes. That way a helmet can follow the pose
        // without a name, as it does on the page where she runs.
        static Node She(float x, Pose pose, Sprite? wears = null, Sprite? holds = null) => Friend(Woman, x, pose, 1.05f, -395, holds, wears).Dressed("#E8505B", "#2F3550").Wears(Clothes.TShirt | Clothes.Boots);
        // Half the size less 430 keeps the foot of the door on the same line at each size: the
        // middle is at 20 for 900 and at -60 for 740. What hangs above is placed in the page's own
        // coordinates and doesn't follow x or size; without it the null is simply passed on.
        static Node Door(float x, float size, Node? above = null) => AsOne(Near("door", x, size / 2 - 430, size), above);
        // Built from the table upwards, each piece over the one before. The seven drops of icing
        // stand in turn at 90 and 64, so their lower ends hang unevenly at 25 and -1, and the bar
        // at 130, drawn after them, hides that their tops are uneven, too.
        static Node Cake() => AsOne(
        [
            Table(160, -395, 1000, 200), Oval(160, -200, 820, 70, "#FFFFFF", "#D5DCEA"),
            Box(160, -30, 660, 350, 50, "#FFB3CB", "#F27FA3"), Box(160, -60, 660, 44, 10, "#FFF3DC", "#F2DDB5"),
            .. SideBySide(7, 90).Select((x, i) => Box(160 + x, 90 - i % 2 * 26, 100, 130, 50, "#FFFFFF", "#F4EEF8")), Box(160, 130, 680, 90, 45, "#FFFFFF", "#F4EEF8"),
        ]);
        // A faint patch for the pages before, where something is missing. It lies about where the
        // page after has the thing, so a sign or an alarm that is moved there needs its patch
        // moved as well.
        static Node Plate(float x, float y, float width, float height) => Flat("empty", x, y, width, height, Color.Ink.Fade(.16f), 20);
        static Node Garage(params IEnumerable<IPiece?> inside) => AsOne([Box(160, -20, 1060, 760, 30, "#F2836F", "#D9574F"), Box(160, 345, 1140, 60, 20, "#FFE27A", "#F2B33D"), Box(160, -80, 860, 640, 20, "#39456F", "#252E52"), .. inside]);
        (string Name, string Place, Sprite Picture, Node Before, Node After, string Line)[] things =
        [
            ("fire extinguisher", "kitchen wall", Extinguisher,
                Page(Place.Kitchen, Door(0, 900), Pill("hook", 400, 130, 50, 50, Color.Ink.Fade(.35f)), Friend("dad", -520, Pose.Shrug, 1.1f, -395)),
                Page(Place.Kitchen, Door(0, 900), Pic(Extinguisher, 400, 0, 420), Friend("dad", -520, Pose.Clap, 1.1f, -395)),
                "It's red, and it hangs beside the kitchen door."),
            ("exit sign", "door", Exit,
                Page(Place.Museum, Mood.Night, Door(160, 740, Plate(160, 390, 330, 130)), Friend("panda", -460, Pose.Think, 1.1f, -395)),
                Page(Place.Museum, Mood.Night, Door(160, 740, Pic(Exit, 160, 410, 330)), Friend("panda", -300, Pose.Run, 1.1f, -395).FacingRight()),
                "We must see it in the dark, over the door."),
            ("alarm", "ceiling", Alarm,
                Page(Place.LivingRoom, Pic(Smoke, 520, 290, 420), Plate(100, 390, 260, 60), Friend("bear", -500, Pose.Nose, 1.1f, -395)),
                Page(Place.LivingRoom, Pic(Smoke, 520, 290, 420), Pic(Alarm, 100, 310, 400), Friend("bear", -500, Pose.Ears, 1.1f, -395)),
                "There's smoke under the ceiling! What must ring now?"),
            ("ladder", "tree", "🪜",
                Page(Place.Garden, Near("oak", 200, 60, 1060), Friend("panda", -460, Pose.Think, 1.1f, -395)),
                Page(Place.Garden, Near("oak", 200, 60, 1060), Friend("🐈", 230, Pose.Cheer, 1, 90).Floating().Meant(), Friend(Firefighter, -160, Pose.Climb, .9f, -395).Wears(Clothes.Boots)),
                "The cat is up there, and she can't come down."),
            ("candles", "cake", "🕯️",
                Page(Place.Party, Table(160, -395, 1000, 200), Friend("mei", -500, Pose.Think, 1.2f, -395)),
                Page(Place.Party, [Cake(), .. SideBySide(10, 50).Select((x, i) => Pic("🕯️", 160 + x, 220 - i % 2 * 40, 190)), Friend("mei", -500, Pose.Cheer, 1.2f, -395)]),
                "Ten little fires for a birthday!"),
            ("fire engine", "garage", "🚒",
                Page(Place.Street, Friend(Firefighter, -300, Pose.Listen, 1.1f, -395)),
                Page(Place.Street, Garage(), Pic("🚒", 160, -70, 760), Friend(Firefighter, -620, Pose.Wave, 1, -395)),
                "The fire is far away. What does she drive?"),
            ("bucket of water", "campfire", "🪣",
                Page(Place.Forest, Mood.Evening, Pic("campfire", 160, -120, 600), Friend("bear", -480, Pose.Think, 1.1f, -395)),
                Page(Place.Forest, Mood.Evening, Pic("🪵", 160, -270, 360).Comes(.9f), Pic("campfire", 160, -120, 600).Leaves(.9f),
                    Pic(Smoke, 160, 100, 520).Comes(.9f), Friend("bear", -480, Pose.Cheer, 1.1f, -395), Pic("🪣", -250, 130, 280).Turned(-75),
                    Pic("💦", -80, 40, 330).Moves(160, -150, .2f, .5f)),
                "The sausages are ready. Now the campfire needs a cold shower."),
            ("helmet", "firefighter's head", FireHelmet,
                Page(Place.Street, [.. Burning(420), She(-300, Pose.Think)]),
                Page(Place.Street, [.. Burning(420), She(-300, Pose.Run, FireHelmet).FacingRight()]),
                "She puts it on before she goes in."),
            ("phone", "Mei's hand", "📱",
                Page(Place.Hills, Mood.Evening, [House("🏠", 400, 800, -420), Pic(Smoke, 500, 330, 360), Friend("mei", -330, Pose.Shoulders, 1.25f, -395).Feels(Feeling.Worried)]),
                Page(Place.Hills, Mood.Evening, [House("🏠", 400, 800, -420), Pic(Smoke, 500, 330, 360), Friend("mei", -330, Pose.Phone, 1.25f, -395)]),
                "Call 119! What do you need?"),
            ("noodles", "table", "🍜",
                Page(Place.Garden, [Oval(0, -370, 1900, 300, "#FF9DB8", "#E8718F"), .. new[] { "jun", "dad", "mei", "mum" }.Select((who, i) => Friend(who, -600 + i * 400, Pose.SitOnTheGround, 1, -330))]),
                Page(Place.Garden,
                    [Oval(0, -370, 1900, 300, "#FF9DB8", "#E8718F"),
                        .. new[] { "jun", "dad", "mei", "mum" }.Select((who, i) => Friend(who, -600 + i * 400, Pose.SitOnTheGround, 1, -330).Feels(Feeling.Yummy)),
                        .. SideBySide(4, 400).Select(x => Pic("🍜", x, -290, 230))]),
                "Everybody is safe, and everybody is hungry."),
        ];
        // One book makes all twenty pictures, two for each thing, so the pages before and after
        // come out in the same frame and can take each other's place.
        var book = new SentenceBook(-150);
        var part = new ShowSlotItemDragPart
        {
            dragMode = ITemDragDropMode.SlotMultiItem,
            problems = [.. things.Select(t => Ask(t.Line, $"{t.Name},{t.Place}"))],
        };
        // For each place a group with its name, and in it the page after, under the card's name,
        // with "before" lying over it. When a card is right, ClickedRight hides all in that group
        // but the card's namesake, so the page after comes to light and stays. These names have to
        // equal both halves of the answers in problems: Lacks reports a place that is missing
        // here, and no thing may itself be called "before".
        part.slot = Group("what waits", 0, 0, 0, 0,
        [
            new TurnsWithQuestions(),
            .. things.Select((t, i) => Snapshots.Waits(i, Group(t.Place, 0, 0, 0, 0, Group(t.Name, 0, 0, 0, 0, new LeftAlone(), book.Picture(t.After)), Group("before", 0, 0, 0, 0, book.Picture(t.Before))))),
        ]);
        // A second set of groups with the same names: here the cards are dropped, while those in
        // slot only show. All ten cover the same area, and TurnsWithQuestions is put beside them
        // below. The thing inside is the picture that stands for a moment after a right card; its
        // photo is moved by -180 to undo the 180 of the place, so it lies exactly on the page
        // behind.
        PlacesFor(part, [.. things.Select(t => Group(t.Place, 0, 180, World.Width, 650, new Shape { Color = Color.Clear }, Later(t.Name, Group("", 0, 0, 600, 500, new Sparkling(), Photo(t.After, 0, -180, World.Width)))))]);
        // Deals the cards so that their order doesn't give the answers away by position: the first
        // is things[4], the candles. The groups of three given to FewAtOnce fit the positions in
        // this order: the alarm, things[2], lies at position 8 and has "2,5,6" beside it. A new
        // order needs new groups, or a question could list its own card among the others.
        int[] order = [4, 7, 0, 9, 3, 6, 1, 8, 2, 5];
        part.dragItems = [.. order.Select(i => new Card { _identifier = things[i].Name, _sprite = things[i].Picture })];
        part.dragItemList = [.. order.Select(i => DragCard(things[i].Name, 340, 196, things[i].Picture))];
        // Ten homes on four spots: i % 4 - 1.5 gives -1.5, -.5, .5 and 1.5, so the cards stand at
        // -570, -190, 190 and 570, even on both sides of the middle. Four are out at a time, the
        // right one and three others.
        Node[] homes = [.. part.dragItemList.Select((card, i) => Home(card, (i % 4 - 1.5f) * 380, -266))];
        return WithCounter(On(Place.Hills, Scene(part,
            part.slot,
            AsOne([FewAtOnce.Of(part.dragItemList, homes, 4, ["4,6,7", "0,7,8", "2,5,6", "1,2,5", "3,7,8", "2,4,8", "0,3,4", "2,4,5", "2,5,8", "0,5,7"]), .. homes]),
            AsOne([new TurnsWithQuestions(), .. part.slotItemList]))),
            part,
            Page(Place.Street, [new Confetti(), Noodles("dad", Firefighter, "mei", "jun")]));
    }
}

/// <summary>Shows a page once all letters of a word are there.</summary>
public sealed class IsWhole : Component
{
    /// <summary>
    /// The hidden letter nodes of the word's cells, handed over by V7. An empty list would count as
    /// whole at once, since All is true when there is nothing to ask.
    /// </summary>
    public Node[] letters = [];
    public Node? then;

    /// <summary>What is seen as long as the word is chosen. With the next one the page is gone.</summary>
    public Node? mark;

    /// <summary>
    /// Set once and not taken back, so the page comes a single time, even when the word is chosen
    /// again later.
    /// </summary>
    bool happened;

    /// <summary>
    /// Looks at the cells in each frame instead of being told by the puzzle, so it makes no
    /// difference which word was chosen when a shared letter came. then and mark have to be set
    /// before the letters are whole, as both are used without a test for null.
    /// </summary>
    protected override void OnFrame()
    {
        // Has to stand before the return below: once the page has been shown, that line ends each
        // later frame, and the page would stay when another word is chosen. Hiding it again in the
        // frames that follow changes nothing.
        if (happened && !mark!.Active) then!.Hide();
        // A single letter that isn't active yet is enough to wait for the next frame.
        if (happened || !letters.All(letter => letter.Active)) return;
        happened = true;
        then!.Show();
    }
}
