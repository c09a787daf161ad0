/*
 * Builds one lesson about plans: its cover, places, word list and phrases, the sprites it needs,
 * and three scene methods. Paint runs when the module loads and registers the drawings under the
 * names held in the constants; Words and the scenes then refer to those names alone. V1 tells a
 * story of twelve pages, V2 a film of five scenes, and V9 pairs ten cut-up sentences with ten
 * closing pictures. Cousins, OnSofa and Soaked build the figures that come back in several scenes,
 * so a change there shows up in more than one picture.
 */
using static Kestova.Camps.Lights;

namespace Kestova.Camps;

/// <summary>Everybody has a plan for Saturday except Bear. But he has a sofa, and it comes along on all of theirs.</summary>
public sealed partial class C10_L02 : Lesson
{
    public override (string Title, string Emoji) Cover => ("What are you going to do?", "🗓️");

    /// <summary>
    /// A place may come twice: Park is both first and sixth. So an entry is told apart by its
    /// position, not by its value.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Park,
        Place.Station,
        Place.Meadow,
        Place.LivingRoom,
        Place.Street,
        Place.Park,
        Place.Shop,
        Place.Library,
        Place.Hills,
    ];

    /// <summary>
    /// Nine names, as many as there are Places, and in step with them: bear with the first Park,
    /// pip with the second, rabbit with Hills. Insert or remove in both lists at the same position.
    /// </summary>
    public override string[] Hosts => ["bear", "pip", "pip", "bear", "fox", "pip", "snail", "mouse", "rabbit"];

    /// <summary>
    /// Paint draws no picture for this name, unlike the other six in Words, yet V1, V2 and V9 all
    /// show it through Pic. Renaming it here alone would cut those scenes off from the sprite.
    /// </summary>
    const string Barbecue = "barbecue";

    /// <summary>
    /// Each entry pairs the English text with a sprite name. Text and name may differ, as with
    /// "plan" and "a-plan", so changing the wording leaves the picture alone.
    /// </summary>
    public override Word[] Words =>
    [
        new("plan", Plan),
        new("tomorrow", Tomorrow),
        new("next week", NextWeek),
        new("cousin", Cousin),
        new("barbecue", Barbecue),
        new("sleepover", Sleepover),
        new("go hiking", Hiking),
    ];

    /// <summary>
    /// A plain string becomes a Phrase by conversion; the last entry is a tuple, because it brings
    /// a picture of its own.
    /// </summary>
    public override Phrase[] Phrases => ["What are you going to do on Saturday?", "I'm going to visit my cousin.", ("We aren't going to stay at home.", "🏠")];

    public override Phrase[] Tale => ["Everybody has a different plan for Saturday, and then it rains.", "They do it all in Bear's living room, even the barbecue."];

    /// <summary>
    /// Leo is an emoji, not a word: the same string draws him in Cousins, hugs Mei in V9 and names
    /// the speaker in V2. Change it here and all of those stay in agreement.
    /// </summary>
    const string Leo = "🧒🏻", Cousin = "cousin", PhotoOfLeo = "photo of Leo", SofaPlan = "plan with three sofas", Pillow = "striped pillow";
    const string Plan = "a-plan", NoPlan = "an-empty-sheet", Tomorrow = "tomorrow", NextWeek = "next-week", Sleepover = "sleepover", Hiking = "hiking";

    /// <summary>
    /// The runtime calls this once, before other code of the module is used, so the names exist by
    /// the time a scene asks for them. The attribute demands a static method without parameters or
    /// result that is not private. Each drawing is handed over as a lambda, so one may mention
    /// another by name, as PhotoOfLeo does with Cousin.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // The border is a second, clear shape over the sheet. Both have a radius of 30, so that
        // the corners meet; change them together.
        static Node Paper() => Flat("paper", 0, 0, 470, 590, "#FFFDF5", 30).With(new Shape { Color = Color.Clear, Radius = 30, Border = 14, BorderColor = "#E5B46A" });

        // A square: width serves as height too, and the corner radius follows it, so 240 gives 48
        // and 66 gives 13.2. The coloured ground comes first and the extra pieces after it, and
        // there may be none, as in NextWeek.
        static Node Day(float x, float y, float width, Color color, params IEnumerable<IPiece> with) => Group(
            "day", x, y, width, width,
            [new Shape { Color = color, Radius = width * .2f }, .. with]);

        // The brim is 560 wide against the dome's 430, so it sticks out 65 on either side, and it
        // lies over the dome's round lower edge. The button sits at 165, just on the dome's top.
        Sprite.Paint("red-cap", () =>
        [
            Flat("dome", 0, 0, 430, 330, Color.Red, 165),
            Flat("stripe", 0, 0, 60, 320, "#FF9C9C", 30),
            Pill("button", 0, 165, 60, 40, "#FF9C9C"),
            Pill("brim", 0, -135, 560, 90, "#C2303B"),
        ]);
        // Three rows at 170, 0 and -170. SelectMany flattens each pair of tick and line into one
        // list. The ticks start at -205 and the lines end at 185, inside a sheet that reaches 235
        // either way.
        Sprite.Paint(Plan, () =>
        [
            Paper(),
            .. Enumerable.Range(0, 3).SelectMany(i => new[]
            {
                Pic("✅", -140, 170 - i * 170, 130),
                Flat("line", 70, 170 - i * 170, 230, 36, "#9FB2CC", 18),
            }),
        ]);
        // Only the bare sheet, so that beside a full one the missing rows tell the joke. Bear
        // holds it in V1.
        Sprite.Paint(NoPlan, () => [Paper()]);
        // The same rows as in Plan, with a sofa where the line was. The spacing is written out in
        // both, so move them together.
        Sprite.Paint(SofaPlan, () => [Paper(), .. Enumerable.Range(0, 3).SelectMany(i => new[] { Pic("✅", -140, 170 - i * 170, 130), Pic("scenery/sofa", 70, 170 - i * 170, 230) })]);
        // The red band reaches down to 165 and the paper up to 170, so they overlap by 5 and no
        // gap shows. Two bars turned by -45 and 45 cross out the first day; the second gets a red
        // ring and the sun.
        Sprite.Paint(Tomorrow, () =>
        [
            Flat("top", 0, 230, 590, 130, Color.Red, 40),
            Flat("paper", 0, -60, 590, 460, "#FFFDF5", 40),
            Day(-145, -50, 240, "#DCE4F0",
                Flat("cross", 0, 0, 230, 26, "#8C9AB3", 12).Turned(-45),
                Flat("cross", 0, 0, 230, 26, "#8C9AB3", 12).Turned(45)),
            Day(145, -50, 240,
                Color.Yellow, new Shape { Color = Color.Clear, Radius = 60, Border = 20, BorderColor = Color.Red },
                Pic("☀️", 0, 0, 150)),
        ]);
        // Fourteen days, seven to a row: the first seven are grey, the rest orange. Rows 190 apart
        // around -70 fall at 25 and -165, and the yellow band is centred on -165 to lie behind the
        // second. Squares of 66 at steps of 79 leave gaps of 13. The arrow fills the space between
        // the rows; the path counts y downwards, so its tip at 56 points down.
        Sprite.Paint(NextWeek, () =>
        [
            Flat("top", 0, 230, 590, 130, Color.Blue, 40),
            Flat("paper", 0, -60, 590, 460, "#FFFDF5", 40),
            Flat("week", 0, -165, 575, 170, "#FFE27A", 30),
            .. InRows(14, 7, 79, 190, 0, -70).Select((at, i) => Day(at.X, at.Y, 66, i < 7 ? "#C9D3E3" : Color.Orange)),
            Flat("down", 0, -40, 30, 70, Color.Red, 0), Cut("M -50 0 L 50 0 L 0 56 Z", 10, Color.Red).At(0, -60),
        ]);
        // (i - 1) * 190 puts the three at -190, 0 and 190, and bags 175 wide leave 15 between
        // them. In each pair the bag comes before the face, so the face lies on top of its edge.
        Sprite.Paint(Sleepover, () =>
        [
            Flat("night", 0, 0, 600, 600, "#2C3A7A", 90),
            Pic("🌙", 180, 190, 150),
            .. new (Sprite Who, Color Bag)[] { ("🐼", Color.Green), ("🐭", Color.Red), ("🐻", Color.Blue) }.SelectMany((s, i) => new[]
            {
                Flat("bag", (i - 1) * 190, -130, 175, 270, s.Bag, 70),
                Pic(s.Who, (i - 1) * 190, 40, 180),
            }),
        ]);
        Sprite.Paint(Pillow, () =>
        [
            Box(0, 0, 590, 420, 110, "#FFF2A8", "#F5C04A"),
            Pic("🌙", 0, 10, 260),
        ]);
        Sprite.Paint(Hiking, () =>
        [
            Pic("⛰️", 40, 30, 560),
            Pic(Doing("jun", Pose.Run), -70, -90, 400),
            Pic("🎒", 40, -90, 150),
        ]);
        // The cap is a sprite of its own, laid on Leo's head by hand at 225. Cousins has him wear
        // the same "red-cap", so one drawing serves both.
        Sprite.Paint(Cousin, () => [Pic(Doing(Leo, Pose.Wave), 0, -30, 560), Pic("red-cap", 0, 225, 200)]);
        // The paper is 100 smaller than the frame each way, which leaves a rim of 50 all round.
        // Cousin at 450 just fits inside its 460.
        Sprite.Paint(PhotoOfLeo, () => [Box(0, 0, 560, 590, 40, "#E5B46A", "#B9783F"), Flat("paper", 0, 0, 460, 490, "#BFE6FF", 16), Pic(Cousin, 0, -10, 450)]);
    }

    /// <summary>
    /// Leo always gets his cap here, so he is known again on every page. Callers choose only place,
    /// pose and size; without a y he stands on Ground.
    /// </summary>
    static Node Cousins(float x, Pose pose = Pose.Wave, float size = 1.1f, float y = Ground) => Friend(Leo, x, pose, size, y, wears: "red-cap");

    /// <summary>Wherever he is, he is at home.</summary>
    static Node OnSofa(float x, float y, float size, Feeling feeling = Feeling.Happy, Sprite? holds = null, Sprite? wears = null) =>
        Group("at home", x, y, 0, 0, Furniture("sofa", 0, 95, 1.4f), Friend("bear", 0, Pose.Sit, 1, 0, holds, wears).Feels(feeling)).Sized(size);

    /// <summary>
    /// The three stripes start from the sheet in the figure's hands, so their offsets, widths and
    /// base height grow with size. For Fox at -400 and size 1.9 they land at about -484, -400 and
    /// -324, with heights 228, 248 and 268. The extra 20 per stripe and the middle one's drop of 14
    /// don't scale; they only make the ink uneven. AsOne joins figure and ink into one node.
    /// </summary>
    static Node Soaked(float x, string who, float size, float y) => AsOne(
    [
        Friend(who, x, Pose.Hold, size, y, Plan).Feels(Feeling.Sad),
        // Their ink runs.
        .. new[] { -44f, 0, 40 }.Select((ink, i) => Box(x + ink * size, y + 115 * size - i % 2 * 14, 15 * size, 120 * size + i * 20, 7, i == 1 ? "#7CCB8B" : "#6E8FC2")),
    ]);

    /// <summary>
    /// Each page is a tuple of spoken lines and a picture, and the order carries the story: the
    /// full sheets held on page seven are the wet ones on page eight. Pages that spread a sequence
    /// need square brackets, since .. works only inside a collection. The sausage heap narrows by
    /// one per row, from ten to four, and the delays grow with row and column, from .1 to 1.06, so
    /// it piles up from below. The torch has five glows for its five intervals, with SideBySide
    /// used just to count; change both numbers together.
    /// </summary>
    public Node V1() => By(new C10_L02_V1(), () => Story(
        ([("bear happy", "Hello, friends! What are you going to do on Saturday?")],
            View(Place.Park, Mood.Evening, 1.4f, 300, 60,
                Friend("fox", 800, Pose.Stand, 1.1f), Friend("panda", 530, Pose.Stand, 1.1f), Friend("jun", 270, Pose.Stand, 1.1f), Friend("mei", 20, Pose.Stand, 1.1f),
                Friend("bear", -520, Pose.Wave, 1.9f, -720))),
        ([("mei happy", "I'm going to visit my cousin Leo!")],
            View(Place.Park, Mood.Evening, 1.8f, -350, 60,
                Panel("photo", 330, 70, 1000, 640, Color.White, Photo(Page(Place.Beach, Cousins(0, Pose.Wave, 1.9f, -680)), 0, 0, 930)).Turned(-5),
                Friend("mei", -560, Pose.Point, 1.8f, -640))),
        ([("jun", "We aren't going to stay at home. We're going to go hiking!")],
            View(Place.Mountains, 1.4f, 200, 60,
                // It's larger than he is.
                Pic("🎒", -480, 20, 900).Moves(-160, 20, .2f, 2.6f),
                Friend("jun", -160, Pose.Walk, 1.4f, -400).Moves(170, -400, .2f, 2.6f),
                Friend("snail", 640, size: 1.4f, y: -400).Moves(720, -400, .2f, 2.6f))),
        ([("panda content", "I'm going to have a sleepover.")],
            View(Place.Bedroom, Mood.Night, 1.7f, 300, 120,
                Beam(-60, 60, 1500, 1240),
                Friend("panda", -100, Pose.Carry, 1.8f, -600, Pillow).Wears(Clothes.Pyjamas | Clothes.Slippers).Feels(Feeling.Tired), Pic("🧸", 560, -120, 560))),
        ([("fox hungry", "I'm going to have a barbecue with fifty sausages!")],
            View(Place.Garden, Mood.Evening, 1.5f, -300, 90,
            [
                Friend("fox", -560, Pose.Cheer, 1.8f, -740),
                TableEdge(-260, "#E9838A"),
                // A heap higher than Fox.
                .. Enumerable.Range(0, 7).SelectMany(row => SideBySide(10 - row, 116).Select((x, i) => Pic("sausage", 330 + x, -190 + row * 82, 200).Comes(.1f + row * .15f + i * .02f))),
            ])),
        ([("pip", "And what's your plan, Bear?")],
            View(Place.Park, Mood.Evening, 1.9f, 450, 90,
                Friend("bear", 400, Pose.Shoulders, 1.5f, -500).Feels(Feeling.Surprised),
                Friend("pip", -480, Pose.Point, 2, -700))),
        ([("bear shy", "Me? I haven't got a plan.")],
            View(Place.Park, Mood.Night, 1.6f, 0, 90,
                Moon(620, 330, 230), Beam(0, 60, 1500, 1240),
                // The others' sheets are full.
                Friend("fox", -700, Pose.Hold, 1.3f, -400, Plan), Friend("panda", 700, Pose.Hold, 1.3f, -400, Plan),
                OnSofa(0, -360, 1.5f, Feeling.Shy, NoPlan))),
        ([("fox sad", "Oh no! All our plans are wet!")],
            Page(Place.Street, Mood.Rain,
                Soaked(190, "jun", 1.1f, -320), Soaked(480, "mei", 1.1f, -320), Soaked(780, "panda", 1.1f, -320),
                Soaked(-400, "fox", 1.9f, -640),
                // Drop by drop it runs off the paper.
                new AnimateObjectListC10_L02 { anim_interval = .3f, isOneplay = true }.Turns(
                    Pic("💧", -470, -310, 120),
                    Pic("💧", 200, -320, 90),
                    Pic("💧", 480, -330, 90)))),
        ([("bear", "Then come in, all of you!")],
            View(Place.Street, Mood.Rain, 1.6f, 300, 60,
                Near("open cottage", -400, 330, 1900).Shining(),
                Pic("soft light", -400, -100, 1300),
                Friend("bear", -400, Pose.Beckon, 1.3f, -420),
                Friend("panda", 900, Pose.Run, 1.2f, -380).Moves(160, -380, .2f, .9f),
                Friend("mei", 1150, Pose.Run, 1.2f, -400).Moves(440, -400, .2f, 1),
                Friend("fox", 1450, Pose.Run, 1.2f, -420).Moves(740, -420, .2f, 1.1f))),
        ([("jun happy", "Who's going to go hiking up the sofa with me?")],
            View(Place.LivingRoom, Mood.Evening, 1.5f, 300, 90,
            [
                // The top of the mountain is Bear.
                Furniture("sofa", 130, -250, 2.5f),
                Friend("bear", 130, Pose.Sit, 1.12f, -440).Feels(Feeling.Surprised),
                .. new[] { (-150, -130, -20), (410, -130, 20), (130, -250, 4), (-110, -280, 9), (360, -290, 30) }.Select(c => Pic("cushion", c.Item1, c.Item2, 330).Turned(45 + c.Item3)),
                Friend("jun", 130, Pose.Cheer, .55f, 222).Meant(),
                Friend("mei", -690, Pose.PointUp, 1.3f, -420),
            ])),
        ([("fox proud", "My barbecue has a torch and no fire!")],
            View(Place.LivingRoom, Mood.Night, 1.6f, -300, 120,
                Beam(0, 190, 1000, 800, 180).Lit("#FF9A6B"),
                Pic(Barbecue, 0, -130, 640),
                // A torch flickers, too, when its battery is old.
                new DelayObjectListC10_L02 { anim_interval = [.9f, .15f, .4f, .1f, 1], isOneplay = true }.Turns(
                    SideBySide(5, 1).Select((_, i) => Pill("glow", 0, 60, 560, 260, i % 2 == 0 ? "#FF503C66" : "#FF503C11"))),
                Pic("🔦", 0, -270, 240).Turned(45),
                Friend("fox", 560, Pose.Point, 1.7f, -560),
                Friend("bear", -580, Pose.Clap, 1.6f, -560))),
        ([("bear happy", "Now I've got a plan: the same again next week!")],
            Page(Place.LivingRoom, Mood.Night,
            [
                // One bed for them all.
                Box(0, 110, 1880, 520, 60, "#D9A06B", "#A9704A"),
                .. new[] { ("bear", 0f), ("mei", -745), ("panda", -420), ("fox", 390), ("jun", 725) }.SelectMany(f => new[]
                {
                    Box(f.Item2, 30, 350, 360, 80, "#FFFDF5", "#E9E0D0"),
                    Friend(f.Item1, f.Item2, Pose.Stand, 1.35f, -600).Feels(f.Item1 == "bear" ? Feeling.Happy : Feeling.Asleep).Floating(),
                }),
                Duvet(0, -420, 1860, 440, Color.Blue),
            ]))));

    /// <summary>
    /// Every scene has two lines, the second often an answer to the first. The times must follow
    /// one another: Mei's run takes from .1 to 1.1, and only at 1.2 does she cheer; each swelling
    /// of the fire ends .1 before the next begins. The suitcases shift by i % 2 * 40, so the middle
    /// one stands at 700 and the others at 660, and the pile looks stacked by hand. Snail gets five
    /// seconds for 80 units, because he says "Slowly."
    /// </summary>
    public Node V2() => By(new C10_L02_V2(), () => Film(
        ([("mei happy", "A new week, and the sun is back!"), (Leo, "I'm going to stay for three days.")],
            View(Place.Station, 1.5f, -200, 90,
                Friend("mei", -1150, Pose.Run, 1.6f, -480).Moves(-520, -480, .1f, 1).Does(Pose.Cheer, 1.2f),
                Cousins(140, Pose.Count, 1.4f, -470),
                // One for each day.
                AsOne(new[] { -250, 30, 300 }.Select((y, i) => Pic("🧳", 660 + i % 2 * 40, y, 380))))),
        ([("jun proud", "This hill isn't a sofa."), ("snail tired", "I'm going to go hiking to that stone. Slowly.")],
            View(Place.Mountains, 1.6f, -300, 120,
                Friend("jun", -560, Pose.PointUp, 1.7f, -560),
                Friend("snail", 130, size: 1.9f, y: -430).FacingRight().Moves(210, -430, 1, 5),
                Pic("🪨", 740, -220, 420))),
        ([("fox happy", "This barbecue is real."), ("dad", "So I'm going to watch the fire.")],
            View(Place.Garden, Mood.Evening, 1.5f, 300, 90,
                Pic("soft light", -20, 130, 1300),
                Pic("🔥", -20, 120, 300).Grows(1.15f, .4f, .6f).Grows(1, 1.1f, .6f).Grows(1.15f, 1.8f, .6f),
                Pic(Barbecue, -20, -120, 640),
                Friend("fox", -580, Pose.Point, 1.6f, -500),
                Friend("dad", 560, Pose.Hold, 1.45f, -480, "🪣", "fire-helmet").Looks(-8))),
        ([("panda", "Our sleepover is in a tent."), ("owl happy", "And I'm going to tell stories all night!")],
            View(Place.CampSite, Mood.Night, 1.5f, -200, 90,
                Moon(560, 320, 260),
                Near("blue tent", -380, 30, 1100).Shining(),
                Friend("panda", -380, Pose.SitOnTheGround, 1.4f, -400).Feels(Feeling.Scared),
                Pic("soft light", 400, -60, 1000),
                Friend("owl", 400, Pose.Read, 1.7f, -420))),
        ([("pip", "I visited everybody."), ("pip tired", "Tomorrow I'm going to do nothing!")],
            View(Place.Park, Mood.Evening, 1.4f, 300, 60,
                Pic("hammock", 0, 20, 1350),
                Friend("pip", 0, Pose.SitOnTheGround, 1.4f, -90).Meant(),
                Near("bush", -840, -430, 760)))));

    // Wherever they go, the sofa comes along, and in the end all of them sit on it.
    public Node V9()
    {
        // Kept in a local because Builds and WithCounter must both be given this same object; a
        // second new would split them.
        var part = new C10_L02_V9();
        // Slashes cut a sentence into three pieces, and the text after the bar is a piece that
        // doesn't fit: "visited" against "visit". It copies the punctuation of the piece it
        // rivals, as in "tomorrow?" and "yesterday?", so that only the grammar gives it away. The
        // ten pictures after the list belong to the ten sentences by position, so insert or move
        // both together. In the last view the four friends sit 300 apart, from -690 to 210,
        // centred on the sofa at -240, and leave Bear standing at 700.
        return WithCounter(GrowingScenes.Builds(part, Place.Hills,
            [
            ("What are you / going to do / tomorrow? | yesterday?",
                Page(Place.Street, Mood.Evening, Friend("fox", -620, Pose.Phone, 1.5f), Friend("rabbit", 360, Pose.Phone, 1.3f), Pic(Tomorrow, -130, 60, 560))),
            ("<by=mei>I'm going to / visit / my cousin. | visited",
                Page(Place.Station, Friend("mei", -600, Pose.Run, 1.5f), AsOne(Pic("🧳", -130, -170, 520), Pic("🎁", -130, 190, 260)), Cousins(360, Pose.Wave, 1.4f))),
            ("We aren't / going to stay / at home. | stayed",
                Page(Place.Beach, Friend("mei", -740, Pose.Wave, 1.35f), Friend("jun", 440, Pose.Cheer, 1.35f), OnSofa(-150, Ground, 1.05f))),
            ("Jun and Leo / are going to / go hiking. | is going to",
                Page(Place.Mountains, Friend("jun", -620, Pose.Walk, 1.5f, holds: "🎒").AtIt(), Cousins(360, Pose.Run, 1.4f), Pic("🥾", -130, -150, 520))),
            ("Have you / got / a plan? | has",
                Page(Place.LivingRoom, Mood.Evening, Friend("pip", -640, Pose.Point, 1.6f), Bears(360, Pose.Shoulders, 1.4f, Ground), Pic(Plan, -140, 70, 600))),
            ("Fox wants / a barbecue / in the garden. | want",
                Page(Place.Garden, Mood.Evening, Friend("fox", 380, Pose.Beg, 1.5f).Feels(Feeling.Hungry), Thinks("sausage", -60, 270, 460), Pic(Barbecue, -560, -80, 680))),
            ("The sleepover / is at / Panda's house. | are at",
                Page(Place.Bedroom, Mood.Night, Friend("panda", -480, Pose.SleepInBed, 1.25f), Friend("mouse", 60, Pose.Carry, 1.5f, holds: Pillow), Bears(430, Pose.Carry, 1.3f, Ground, "cushion"))),
            ("Are they / going to / play outside? | played outside?",
                Page(Place.Park, Mood.Rain, Friend("fox", -560, Pose.Kick, 1.45f), Bears(400, Pose.Catch, 1.35f, Ground), Pic("☂️", -90, 100, 620))),
            ("She isn't / going to / fly home. | flies home.",
                Page(Place.Street, Mood.Evening, Friend("owl", -640, Pose.Beckon, 1.45f), Friend("🐦", 420, Pose.Fly, 1.3f, 40), Pic("🚌", -20, -130, 760))),
            ("See you / all / next week! | last week!",
                Page(Place.Hills, Mood.Evening, Friend("rabbit", -640, Pose.Wave, 1.35f), Friend("pip", 400, Pose.Wave, 1.6f), OnSofa(-130, Ground, 1.25f))),
            ],
            View(Place.Kitchen, Mood.Evening, 1.4f, 0, 60, Friend("rabbit", -420, Pose.Cook, 1.35f), Pic("🍰", 60, -160, 460), Friend("fox", 560, Pose.Beg, 1.5f).Feels(Feeling.Hungry)),
            View(Place.Station, Mood.Evening, 1.5f, 0, 60, Together("mei", Pose.Hug, Leo, 0, 1.6f), Pic("💛", 0, 400, 190).Comes(.3f)),
            // The sofa floats, too.
            Page(Place.Beach, OnSofa(0, -230, 1.3f), Friend("mei", -620, Pose.Cheer, 1.4f, -520), Friend("jun", 620, Pose.Cheer, 1.4f, -520), Flat("water", 0, -420, 2600, 400, "#4FB1EC", 0), Near("swell", -560, -250, 1200), Near("swell", 560, -250, 1200)),
            View(Place.Mountains, Mood.Evening, 1.4f, 300, 60, Friend("jun", -620, Pose.SitOnTheGround, 1.35f).Feels(Feeling.Tired), OnSofa(0, Ground, 1.4f), Cousins(640, Pose.Shrug, 1.4f)),
            View(Place.LivingRoom, Mood.Evening, 1.4f, 300, 60, OnSofa(160, Ground, 1.5f, Feeling.Proud), Friend("pip", -580, Pose.Laugh, 1.7f)),
            View(Place.Garden, Mood.Evening, 1.4f, -300, 60, Pic("🔥", -330, 180, 280), Pic(Barbecue, -330, -70, 680), Friend("fox", 400, Pose.Eat, 1.5f, holds: "sausage").Round(.8f)),
            View(Place.Bedroom, Mood.Night, 1.4f, 300, 60, Friend("panda", -430, Pose.Cheer, 1.5f), Pic("pillow", 20, 130, 420), Friend("mouse", 450, Pose.Fall, 1.8f).Feels(Feeling.Laughs)),
            View(Place.Street, Mood.Rain, 1.4f, 0, 60, Friend("fox", -400, Pose.Jump, 1.4f).Feels(Feeling.Laughs), Bears(400, Pose.Jump, 1.4f, Ground), Pic("💦", 0, -230, 420)),
            View(Place.Hills, Mood.Night, 1.4f, -300, 60, Friend("owl", -130, Pose.Cheer, 1, 120).Floating(), Pic("🚌", -130, -60, 900), Friend("🐦", 660, Pose.Fly, 1.3f, 40)),
            View(Place.Garden, Mood.Night, 1.4f, 0, 60, Moon(-640, 300, 260), OnSofa(0, Ground, 1.4f), Friend("rabbit", -620, Pose.Wave, 1.3f), Friend("pip", 570, Pose.Wave, 1.5f), Friend("snail", 860, size: .9f).Moves(800, Ground, .2f, 3))), part,
            View(Place.LivingRoom, Mood.Night, 1.5f, 0, 90,
            [
                Pic("soft light", -200, 100, 1700),
                Furniture("sofa", -240, -130, 2.6f),
                .. new[] { "fox", "mei", "jun", "panda" }.Select((who, i) => Friend(who, -690 + i * 300, Pose.Sit, 1.1f, -400).Feels(Feeling.Happy)),
                Bears(700, Pose.Head, 1.5f).Feels(Feeling.Surprised),
            ])).Ends("bear", "And where am I going to sit?");
    }
}
