/*
 * Holds the words of the breakfast lesson, paints its special waffles, toasts and pancakes, and
 * builds the steps V3 to V7 from them. Paint registers the pictures before a scene can ask for
 * them, with Grid and Rounded doing the drawing. The steps then use these names together with the
 * table helpers Dish, Plate, Crumbs and Served. V3 and V6 retell Words by position, V4 asks at a
 * table in the park, V5 goes from a wish to its fulfilment, and V7 spells toast while the toaster
 * heats up. In most scenes one picture sets things up and a second shows what Mouse has made of
 * it.
 */
namespace Kestova.Camps;

/// <summary>Everybody brings breakfast from home. Mouse brings nothing, and has some of everything.</summary>
public sealed partial class C5_L03 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Breakfast round the world", "🥐");

    public override Place[] Places =>
    [
        Place.Classroom,
        Place.Kitchen,
        Place.Restaurant,
        Place.Park,
        Place.Hills,
        Place.Street,
        Place.Kitchen,
        Place.Classroom,
    ];

    public override string[] Hosts => ["mei", "panda", "fox", "mum"];

    /// <summary>
    /// The names of pictures, not of words: croissant and waffle are emoji, so a spot or a question
    /// still needs the word written out beside them. They must be constants, because Dish compares
    /// a picture's name with Waffle in a switch, and a switch takes nothing else there.
    /// </summary>
    const string Pancake = "pancake", Toast = "toast", Croissant = "🥐", Waffle = "🧇", Porridge = "porridge";

    /// <summary>
    /// The order is a contract. V3 gives Retold five pairs of texts and then five rows of pictures
    /// in this order, and V6 does the same with its sentences, its riddles, its eaters and its
    /// scenes. A word that is moved or added here needs the same change in each of those lists, or
    /// the toast gets the croissant's story.
    /// </summary>
    public override Word[] Words =>
    [
        new("pancake", Pancake),
        new("toast", Toast),
        new("croissant", Croissant),
        new("waffle", Waffle),
        new("porridge", Porridge),
    ];

    /// <summary>
    /// A phrase may be plain text, or text with a picture beside it.
    /// </summary>
    public override Phrase[] Phrases => [("She has noodles for breakfast.", "🍜"), "Let's have pancakes!"];

    public override Phrase[] Tale => ["Everybody brings breakfast from home.", "Fox tries Panda's dumplings, and Panda tries Fox's pancakes.", "Who eats all the rest? Mouse!"];

    /// <summary>
    /// Names for pictures that Paint makes. Tower is also a case in the switch in Dish, which knows
    /// how much of it is empty at the bottom.
    /// </summary>
    const string Window = "waffle with a hole", Squares = "waffle of nine squares", Tower = "three pancakes", Bitten = "bitten toast", MouseBite = "toast with a mouse in it";

    /// <summary>
    /// The runtime calls this once, by itself, at or before the first use of a method or static
    /// field in the module. The drawing is in callbacks, and three of them draw Toast or Pancake,
    /// so those two must be within reach whenever a callback runs.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // The hole runs from 134 to 378. With five squares a side the step is 88, and the middle
        // three by three reach from about 133.7 to 378.3, so the hole takes out just those nine
        // and leaves a ring of sixteen. In V3 the picture is 760 wide and its hole about 362, so
        // the dark box of 400 behind it fills the hole and no wall shows.
        Sprite.Paint(Window, 512, canvas => Drawn.Without(canvas, Rounded(134, 134, 244, 30), () => Grid(canvas, 5)));
        // Other scenes count on three squares a side. The step is 440 / 3 = 146.7 of 512: shown at
        // 620 it is about 178, the step that Game gets for its berries, and at 700 about 200,
        // which puts the columns in V3 at 60, 260 and 460, where the honey lands. Another number
        // of squares or another size would put both beside the squares.
        Sprite.Paint(Squares, 512, canvas => Grid(canvas, 3));
        // The two bites are about 102 apart, less than 70 + 60, so they run together into one
        // ragged edge on the left.
        Sprite.Paint(Bitten, 512, canvas => Drawn.Bitten(canvas, Toast, (90, 190, 70), (70, 290, 60)));
        // One big bite with two small ones above it, 84 to the left and to the right of its
        // middle: a head with two ears. They are about 123 from the centre of the head, less than
        // 92 + 52, so the ears are joined to it.
        Sprite.Paint(MouseBite, 512, canvas => Drawn.Bitten(canvas, Toast, (250, 330, 92), (166, 240, 52), (334, 240, 52)));
        Sprite.Paint(Tower, 512, canvas =>
        {
            // From the bottom up, because the canvas counts downwards and each pancake must lie
            // over the one below. They are drawn at 126, 46 and -34, so each is 80 higher than the
            // last. The top one begins outside the canvas, and a pancake's picture has an empty
            // margin: Dish counts a quarter of it below the food.
            foreach (var y in new[] { 110, 30, -50 }) Drawn.Put(canvas, Pancake, 16, y + 16, 480);
        });
    }

    /// <summary>A golden waffle from above, with so many squares on each side.</summary>
    static void Grid(SKCanvas canvas, int squares)
    {
        Drawn.Fill(canvas, Rounded(16, 16, 480, 60), "#FFCF82", "#DE8F45");
        // 440 is what is left of 512 after a margin of 36 on both sides. The f matters: in whole
        // numbers 440 / 3 would be 146, and the last row would fall short.
        var step = 440f / squares;
        // One loop for rows and columns: i % squares is the column, and i / squares, in whole
        // numbers, is the row. With three a side, i = 5 is column 2, row 1, so its corner is at
        // about 345.5, 198.8. The division must come before the multiplication by step, or the
        // rows would slide into a slope. A gap of .11 on either side of .78 makes one step, so
        // each square sits in the middle of its cell.
        for (var i = 0; i < squares * squares; i++) Drawn.Fill(canvas, Rounded(36 + i % squares * step + step * .11f, 36 + i / squares * step + step * .11f, step * .78f, step * .16f), "#A8632F", "#D08746");
    }

    /// <summary>
    /// Goes clockwise from just after the upper left corner, with a curve at each corner. The
    /// invariant culture keeps the decimal point: where a comma is usual, 345.5 would become 345,5
    /// and the path would be read as other numbers. The corner may be at most half the size, or the
    /// straight sides would run backwards.
    /// </summary>
    static string Rounded(float x, float y, float size, float corner) => FormattableString.Invariant(
        $"M {x + corner} {y} H {x + size - corner} Q {x + size} {y} {x + size} {y + corner} V {y + size - corner} Q {x + size} {y + size} {x + size - corner} {y + size} H {x + corner} Q {x} {y + size} {x} {y + size - corner} V {y + corner} Q {x} {y} {x + corner} {y} Z");

    /// <summary>A wall, a roof, a chimney and a step. Its door or window is something to eat.</summary>
    static Node House(float x, float width) => AsOne(
        Box(x + width * .3f, 420, width * .12f, 230, 10, "#D9694F", "#B34A36"), Box(x, -80, width, 760, 24, "#FFF0D2", "#F3CF96"),
        Cut($"M {Point(-width * .6f, 0)} L {Point(0, -width * .26f - 60)} L {Point(width * .6f, 0)} Z", 24, "#F2705C", "#C9463B").At(x, 260), Box(x, -455, width * .5f, 60, 14, "#C9B6A4", "#A08C7A"),
        Box(x, 236, width * 1.14f, 30, 14, "#B9483B"));

    // Mouse builds a house from what she has taken.
    public Node V3() => PhotoWall("mouse", Place.Bedroom, Words.Retold(
            ("I sleep on a soft pancake.", "What does Mouse sleep on?"),
            ("The toast is my door. Knock, knock!", "What is Mouse's door?"),
            ("I rock on my croissant.", "What does Mouse rock on?"),
            ("The waffle is my window. Hello!", "What does Mouse look through?"),
            ("And the porridge is my swimming pool!", "Where does Mouse swim?")),
        (View(Place.Bedroom, Mood.Night, 1.5f, 0, 60,
            Pic(Tower, 60, -190, 900), Friend("mouse", 60, Pose.Sleep, 1.15f, 130).Wears(Clothes.Pyjamas).Meant(), Pic("💤", 560, 380, 230).Comes(.5f)),
            "Stop, Bear! That's my bed!", View(Place.Bedroom, 1.5f, 0, 60,
                Friend("bear", -500, Pose.Hold, 1.25f, -440, "fork").FacingRight().Feels(Feeling.Hungry),
                Pic(Tower, 330, -230, 860), Friend("mouse", 330, Pose.Refuse, .9f, 60).Wears(Clothes.Pyjamas).Meant().Feels(Feeling.Scared))),
        (View(Place.Garden, 1.5f, 200, 60,
            House(200, 900), Box(200, -450, 480, 50, 20, "#E5657E", "#B93D57"), Friend("mouse", 480, Pose.Wave, 1.15f, -430), Pic(Toast, 200, -110, 640).Turned(-11), Oval(350, -130, 50, 50, "#C9812F", "#8A5220"), Friend("panda", -340, Pose.Point, 1.4f, -440).FacingRight()),
            "Oh no! Panda is eating my door!", View(Place.Garden, 1.5f, 200, 60,
                Friend("panda", -300, Pose.Eat, 1.45f, -440, Toast).Feels(Feeling.Yummy), Friend("mouse", 430, Pose.Shoulders, 1.2f, -430).Feels(Feeling.Surprised))),
        (View(Place.LivingRoom, 1.5f, -100, 60,
            AsOne(Friend("mouse", 60, Pose.Sit, 1.25f, -60).Feels(Feeling.Laughs).Meant(), Pic(Croissant, 60, -180, 760).Floating().Turned(-38)).Turns(8, .2f, .5f).Turns(-8, .8f, .6f).Turns(6, 1.5f, .6f)),
            "Look up! Now I'm rocking in the sky.", View(Place.Hills, Mood.Night, 1.5f, -100, -130,
                AsOne(Friend("mouse", 0, Pose.Wave, 1, 60).Feels(Feeling.Laughs).Meant(), Pic(Croissant, 0, -20, 860)).Turns(8, .2f, .5f).Turns(-8, .8f, .6f).Turns(6, 1.5f, .6f),
                Pic("⭐", -640, 230, 190), Pic("⭐", 660, 300, 230))),
        (View(Place.Garden, 1.5f, -200, 60,
            House(0, 1300), Box(0, -90, 400, 400, 20, "#7A4A2C", "#A9704A"), Friend("mouse", 0, Pose.Stand, 1.2f, -315).Feels(Feeling.Happy).InAHole(150).Meant(), Pic(Window, 0, -90, 760).Floating()),
            "Bear is putting honey on my window. Yum!", View(Place.Garden, Mood.Evening, 1.5f, -200, 60,
                Pic(Squares, 260, -60, 700), Friend("bear", -480, Pose.Hold, 1.3f, -440, "🍯").FacingRight(),
                AsOne(new[] { 60f, 260, 460 }.Select((x, i) => Box(x, 230, 70, 160, 35, "#FFC23C", "#F0982E").Moves(x, 60 - i % 2 * 90, .3f + i * .2f, 1.4f))))),
        (View(Place.Garden, 1.5f, 0, 60,
            Friend("mouse", 40, Pose.Cheer, 1.25f, -120).Feels(Feeling.Laughs).Wears(Clothes.Bathing), Pic(Porridge, 40, -170, 900).Floating(), Pic("💦", -520, 200, 260).Comes(.3f), Pic("💦", 600, 230, 260).Mirrored().Comes(.5f)),
            "Help, a spoon! Swim, swim!", View(Place.Garden, 1.5f, 0, 60,
                Friend("mouse", -200, Pose.Cheer, 1.05f, -80).Feels(Feeling.Scared).Wears(Clothes.Bathing).Moves(-300, -80, .4f, 1),
                Pic("🥄", 700, 600, 760).Moves(360, 160, .3f, .8f), Pic(Porridge, 0, -190, 1000))));

    /// <summary>
    /// The five scenes in After hold the talk that gives away both answers, so a change in what
    /// Grandpa or Mei eats belongs in both places. Only the right meal gets found pictures, and
    /// they start with its dish, because Served does not add it. The noodle is a path that counts
    /// downwards: from -550, 115 it ends at 780, -35, between Grandpa at -570 and Mouse at 820. If
    /// either of them moves, Noodle must follow.
    /// </summary>
    public Node V4() => AskOnPages(Place.Park, "mei",
        new("What does Grandpa have for breakfast?", "noodles", Outside(0, [Friend("grandpa", -570, Pose.Stand, 1.35f, -490).FacingRight().Feels(Feeling.Hungry)],
            Meal("waffle", Waffle, -190), Meal("toast", Toast, 170),
            Meal("noodles", "🍜", 530, Dish("🍜", 530, 400), Noodle(), Friend("mouse", 820, Pose.Stand, 1.3f, -350).Feels(Feeling.Yummy).Comes(.1f))), "Yes! And who is at the other end?"),
        new("And what does Mei have?", "waffle", Outside(200, [Friend("mei", 600, Pose.Beg, 1.4f, -490).Feels(Feeling.Hungry)],
            Meal("pancake", Tower, 130), Meal("croissant", Croissant, -700),
            Meal("waffle", Waffle, -280, Dish(Waffle, -280, 430), Friend("mouse", -280, Pose.Hold, .95f, -135, "🍓").Feels(Feeling.Laughs).Meant())), "Yes, a waffle. And Mouse has the strawberry!"))
        .After(
            ([("mei", "What do you have for breakfast, Grandpa?")],
                Outside(-100, [Friend("mei", -430, Pose.Ask, 1.5f, -520).FacingRight(), Friend("grandpa", 430, Pose.Stand, 1.5f, -520).Feels(Feeling.Happy)], Plate(-330), Plate(430))),
            ([("grandpa", "I have noodles. And you?")], Outside(200, [Friend("grandpa", -60, Pose.Eat, 1.75f, -680, "🍜").Feels(Feeling.Yummy)], Dish("🍜", 600, 480))),
            ([("mei", "I have a waffle with strawberries.")], Outside(-200, [Friend("mei", -430, Pose.Cheer, 1.5f, -540)],
                Dish(Waffle, 330, 640), Pic("🍓", 220, -30, 150), Pic("🍓", 330, 40, 150), Pic("🍓", 440, -30, 150))),
            ([("grandpa", "A waffle? It looks like a window!")], View(Place.Park, 1.8f, 100, 60, Friend("grandpa", 30, Pose.Hold, 1.5f, -600).Feels(Feeling.Surprised).Meant(), Pic(Window, 0, 90, 960).Comes(.5f))),
            ([("mei", "Then I eat a window every day!")],
                Outside(100, [Friend("mei", -200, Pose.Eat, 1.75f, -660, Waffle).Feels(Feeling.Yummy)], Crumbs(-700), Friend("mouse", 560, Pose.Juggle, 1.1f, -330, "🍓").Feels(Feeling.Laughs))));

    /// <summary>
    /// The order is again sitters, table, things on it, so the cloth covers whoever is behind. Only
    /// the sideways shift is left to the caller, and the closeness stays at 1.5.
    /// </summary>
    static Node Outside(float x, IEnumerable<Node> behind, params IEnumerable<IPiece?> on) => View(Place.Park, 1.5f, x, 60, [.. behind, Views.LongTable(Top, "#FFE08A"), .. on]);

    /// <summary>
    /// All meals are 350 wide, which makes their spots 350 wide, too. On Grandpa's page they are
    /// 360 apart, at -190, 170 and 530, so the spots keep a gap of 10 and a tap can't mean two
    /// dishes.
    /// </summary>
    static Node Meal(string name, Sprite look, float x, params IEnumerable<IPiece?> found) => Served(name, look, x, 350, found);

    // From his mouth to hers.
    static Node Noodle() => Stroke("M 0 0 Q 700 40 1330 150", 22, "#FFE9A8", "#F2C45A").At(-550, 115);

    /// <summary>
    /// Makes one page for V5 as a tuple: place, word, sentence, reply, the picture of the wish and
    /// the picture of its fulfilment. The dreamer is at -430, -215, with size 1 for Dad and 1.15
    /// for the others. What is passed in has to draw him again, because the second picture stands
    /// by itself and keeps nothing of the first.
    /// </summary>
    static (Backdrop, string, string, string, Node, Node) Dreams(Backdrop where, string word, string line, string reply, string who, params IEnumerable<IPiece?> has) =>
        (where, word, line, reply,
            AsOne(Friend(who, -430, Pose.Beg, who == "dad" ? 1 : 1.15f, -215).FacingRight().Feels(Feeling.Hungry), Thinks("❓", 200, 150, 640)),
            AsOne(has));

    /// <summary>
    /// Has the same place, height and size as the dreamer in Dreams, so he seems to stay where he
    /// is and only begins to eat. The numbers must be changed in both.
    /// </summary>
    static Node Eater(string who, Sprite food) => Friend(who, -430, Pose.Eat, who == "dad" ? 1 : 1.15f, -215, food).FacingRight().Feels(Feeling.Yummy);

    /// <summary>
    /// Dad and Jun simply eat, so they go through Eater. Fox and Bear need other poses and repeat
    /// its numbers by hand. Mouse leaves her place, for she sleeps on the croissant, and both are
    /// one group so that they rise together by 90. Fox's pancake flies from above his own head to
    /// 330, 270, above Mouse, who is at 330.
    /// </summary>
    public Node V5() => Wanted.OnPages(
        Dreams(new(Place.Kitchen), "toast", "Dad wants something warm and brown.", "Crunch! That's loud! Who is it?", "dad",
            Eater("dad", Toast), Friend("mouse", 330, Pose.Eat, 1.35f, -215, Toast).Round(.6f).Feels(Feeling.Yummy)),
        Dreams(new(Place.Hills), "pancake", "Fox wants something flat and round.", "Flip it, Fox! Oh, hello, Mouse!", "fox",
            Friend("fox", -430, Pose.Cheer, 1.15f, -215).Feels(Feeling.Laughs), Friend("mouse", 330, Pose.Shrug, 1, -215).Feels(Feeling.Surprised), Pic(Pancake, -430, 400, 330).Moves(330, 270, .2f, .7f)),
        Dreams(new(Place.Forest), "porridge", "Bear has a spoon, but no breakfast.", "Careful, it's hot!", "bear",
            Friend("bear", -430, Pose.Mouth, 1.15f, -215).FacingRight().Feels(Feeling.Spicy), Pic(Porridge, 330, -10, 480), Pic("💨", 330, 330, 260).Comes(.4f)),
        Dreams(new(Place.Night), "croissant", "Mouse wants a little moon.", "Good night, little moon!", "mouse",
            AsOne(Pic(Croissant, 60, 0, 640).Floating().Turned(-38), Friend("mouse", 60, Pose.Sleep, .9f, 120).Wears(Clothes.Pyjamas).Meant()).Moves(0, 90, .1f, 1.4f), Pic("💤", 480, 400, 190).Comes(.6f)),
        Dreams(new(Place.Garden), "waffle", "Jun wants a little window with butter on it.", "Boing! Who is jumping on it?", "jun",
            Eater("jun", Waffle), Pic(Waffle, 330, -60, 560).Floating(), Friend("mouse", 330, Pose.Cheer, .9f, 40).Feels(Feeling.Laughs).Meant().Bobs(0, 130, .1f, .4f)));

    // A good breakfast is also good to play with.
    public Node V6() => Shadows(Words.Retold(
        "One, two, three pancakes make a tower.",
        "<by=mouse>My toast is a sledge. Whee!",
        "<by=mouse>My croissant is a boat.",
        "The waffle catches all the honey.",
        "Blow! The porridge is still hot."), quick: true, besides: ["🥚", "🍎"], riddles: ["It's round. Which shadow is it?", "It's a warm sledge!", "It's a boat, and it's a moon.", "It has little squares on top.", "It's hot, and it's in a bowl."])
        .WithoutCards(
        [
            // The café is still closed, but there is light in its window.
            Box(0, 0, 1960, 1120, 0, "#4FAFA8", "#2F8A8C"),
            .. Enumerable.Range(-2, 5).Select(i => Box(i * 384, -205, 344, 390, 26, "#6CC7BD", "#48A5A2")),
            Flat("pavement", 0, -490, 1960, 150, "#F1D9B5", 0),
            Box(0, 222, 1840, 440, 26, "#FFF3DC", "#D9B184"),
            Box(0, 222, 1780, 384, 16, "#FFE9A0", "#FFBE62"),
            .. Awning(0, 470, 1900, 16, "#F2705C"),
            Flat("shelf", 0, 40, 1900, 44, "#A9704A"),
            Pic("scenery/flower tub", -640, -370, 520),
            Pic("scenery/blue flower tub", 640, -370, 520),
            Pic("scenery/bench", 0, -330, 620),
        ])
        .ThenUsed([.. new[] { ("fox", "pancake"), ("dad", "toast"), ("grandma", Croissant), ("jun", Waffle), ("bear", "porridge") }.Select(e => AsOne(
            Friend(e.Item1, 0, Pose.Eat, e.Item1 is "dad" or "grandma" ? .7f : .8f, -176, e.Item2).Feels(Feeling.Yummy).InAHole(150),
            // All that falls down is hers.
            e.Item1 == "bear" ? Friend("mouse", -720, Pose.SitOnTheGround, 1, -530).Round(1.3f).Feels(Feeling.Content).Meant().Comes(2.4f) : null))])
        .ToldOn(
            Plays("pancake", new(Place.LivingRoom), Views.LongTable(-330, "#FFE08A"),
                AsOne(Enumerable.Range(0, 3).Select(i => Pic(Pancake, 0, 700, 560).Floating().Moves(0, -210 + i * 105, .2f + i * .5f, .4f))), Friend("mouse", 0, Pose.Cheer, .62f, 130).Meant().Comes(1.6f)),
            Plays("toast", new(Place.Snow), AsOne(new Node("sledge") { Position = new(-200, -170), Scale = new(1, .42f), With = { Pic(Toast, 0, 0, 700).Floating() } }.Turned(-12),
                Friend("mouse", -200, Pose.Sit, 1.15f, -130).FacingRight().Feels(Feeling.Laughs).Meant()).Moves(260, -60, .1f, 1.8f)),
            Plays("croissant", new(Place.River), AsOne(Friend("mouse", 60, Pose.Cheer, 1.1f, -230).Feels(Feeling.Happy).Meant(), Pic(Croissant, 60, -210, 760).Floating().Turned(142)).Turns(4, .2f, .7f).Turns(-4, 1, .7f),
                Flat("water", 0, -430, 1960, 300, "#5CC4F0", 0)),
            Plays("waffle", new(Place.Kitchen), Friend("bear", -620, Pose.Clap, 1.2f, -420).FacingRight().Feels(Feeling.Hungry), Views.LongTable(-330, "#FFB5A3"),
                Pic(Waffle, 130, -180, 640).Floating(), Pic("🍯", 330, 290, 300).Turned(125), Box(205, 70, 40, 330, 20, "#FFC93C", "#F29A1F").Comes(.5f)),
            Plays("porridge", new(Place.Forest), Friend("bear", -480, Pose.Kneel, 1.3f, -420).FacingRight().Feels(Feeling.Effort), Pic("💨", -100, 100, 260).Moves(60, 130, .3f, .8f), Pic(Porridge, 400, -180, 560)))
        .ShadowsIn("#4A2A14B0");

    /// <summary>
    /// The sign with the word comes last, so nothing in the scene covers it. V6 gives one such
    /// scene for each word, and their delays follow on from each other: the three pancakes start at
    /// .2, .7 and 1.2 and each takes .4, so the last one lands at 1.6, just when Mouse appears on
    /// top. A fourth pancake would need a later Mouse.
    /// </summary>
    static Node Plays(string word, Backdrop where, params IEnumerable<IPiece?> with) => View(where, 1.4f, 0, 60, [.. with, Sign(word, 640, 400, 90)]);

    // With each letter the toaster gets hotter, and somebody in it, too.
    public Node V7() => SpellThem((Taught("toast", "Pop! Here it is.", "What is warm and brown, and goes crunch?"), "e")).AndThere((
        WithLetters(Place.Kitchen, WithEachQuestion(Waits(Pose.Beg, Feeling.Hungry), Waits(Pose.Cheer, Feeling.Happy), Waits(Pose.Shrug, Feeling.Surprised), Waits(Pose.Hold, Feeling.Scared, "🧯"))),
        Spelled(100, WithEachQuestion(
            Toaster(0, 140, 500, Bread("#FFF6E0")),
            AsOne(Glow(0, 300, 620), Pic("smoke", 0, 450, 260), Toaster(0, 140, 500, Bread("#F2B95E"))),
            // Who is in there?
            AsOne(Pic("smoke", -150, 430, 300), Toaster(0, 140, 500, Friend("mouse", 0, Pose.Stand, .9f, 60).Feels(Feeling.Surprised).Meant(), Bread("#D98F3E"))).Wobbles(5, .1f).Wobbles(5, .6f),
            AsOne(Pic("smoke", 170, 470, 360), Toaster(0, 140, 500, Friend("mouse", 0, Pose.Cheer, .9f, 130).Feels(Feeling.Laughs).Meant(), Bread("#B9682A"))).Wobbles(8, .1f).Wobbles(8, .6f))),
        View(Place.Kitchen, 1.5f, 0, 60, Toaster(130, -240, 620, AsOne(Pic(Toast, 130, -30, 430).Floating(), Friend("mouse", 130, Pose.Cheer, .8f, 90).Feels(Feeling.Laughs).Meant())),
            Friend("dad", -560, Pose.Mouth, 1.25f, -430).FacingRight().Feels(Feeling.Surprised))));

    /// <summary>
    /// Dad keeps his place and his size through the questions, and only his pose, his feeling and
    /// what he holds change. V7 lists four of him and four toasters in the same order, so he must
    /// look frightened at the same question at which the bread is darkest.
    /// </summary>
    static Node Waits(Pose pose, Feeling feels, Sprite? holds = null) => Friend("dad", -640, pose, 1.05f, BehindLetters, holds).FacingRight().Feels(feels);

    /// <summary>
    /// Its place is made for the toaster at 0, 140 with a size of 500. The bread reaches from 165
    /// to 355 and the toaster's top is at 280, so 75 stick out and the rest is hidden, because
    /// Toaster lists what jumps before its own body. It is 340 wide, narrower than the slot of 390.
    /// V7 passes a darker colour each time, and its second shade is worked out from that.
    /// </summary>
    static Node Bread(Color colour) => Named("bread", Box(0, 260, 340, 190, 60, colour, colour.Darker(.1f)));

    /// <summary>What jumps out of it comes up behind its slot.</summary>
    static Node Toaster(float x, float y, float size, params IEnumerable<IPiece?> jumps) => AsOne(
        AsOne(jumps),
        Box(x, y, size, size * .56f, size * .14f, "#F2574B", "#B92E3A"),
        Box(x, y + size * .25f, size * .78f, size * .05f, size * .025f, "#7A2436"),
        Box(x + size * .46f, y - size * .04f, size * .07f, size * .12f, 10, "#FFF1DC", "#D9C4A0"),
        Oval(x - size * .3f, y - size * .1f, size * .13f, size * .13f, "#FFF1DC", "#D9C4A0"));
}
