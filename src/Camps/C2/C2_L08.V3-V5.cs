/*
 * Builds three activities as trees of nodes: V3 shows four cards of rooms and opens a page for
 * each, V4 asks on six pages which thing is meant, and V5 tells a story in six pages. The public
 * methods put everything together at once; what happens over time hangs on the nodes as delays, or
 * on parts such as C2_L08_V3. The private methods return one page or drawing, built anew by each
 * call. Pieces listed later lie over earlier ones, so the order of arguments belongs to the
 * picture. Much is matched by position or by name alone, so lists and names have to change
 * together.
 */
namespace Kestova.Camps;

// Elephant and Mouse come to see the house, and somebody eats its garden.
public sealed partial class C2_L08
{
    // Panda's guest is larger than all of his rooms.
    public Node V3()
    {
        // The part has to end up on the scene, for it is fetched again below with Get and used
        // without a null check. The order of these four entries is a rule: the cards, their places
        // and the pages in opens follow it by position alone, bedroom first and garden last. A
        // fifth room would need changes in Take(4), in the % 4 and in opens, too.
        var scene = By(new C2_L08_V3(), () => TurnThem(
        [
            Taught("bedroom", "This is my bedroom.", "Elephant is tired. Where can he sleep?"),
            Taught("kitchen", "This is my kitchen.", "Elephant is hungry. Where does he go?"),
            Taught("bathroom", "This is my bathroom.", "Elephant wants a bath. Where does he go?"),
            Taught("garden", "I have a garden, too.", "Elephant wants to smell a flower."),
        ]));
        // They fill their frames.
        foreach (var picture in scene.AllBelow<Picture>().Where(p => p.Node.Name == "Image")) picture.Node.Size = new(-12, -12);
        // This has to run before anything is added: [^1] is whatever comes last, and after the Add
        // calls below it would be a friend or a page.
        scene.Children[^1].Destroy();
        // The array holds on to these four, while the scene loses one child and gets others below.
        var cards = scene.Children.Take(4).ToArray();
        // Dividing by its own width brings a card to 405, however wide it was made: 810 gives a
        // scale of .5. Places and scales are read again just below, so this comes first.
        foreach (var (card, at) in cards.Zip(InRows(4, 2, 470, 420, -50, 75))) (card.Position, card.Scale) = (at, new(405 / card.Width));
        // While they are told they keep their places; then they change them with each question.
        var places = cards.Select(card => (Vector2?)card.Position).ToArray();
        // A card has eight stops, four at home and four shifted by 1, 2, 1 and 3. Card 0 goes
        // through places 0, 0, 0, 0, 1, 2, 1, 3, and card 3 through 3, 3, 3, 3, 0, 1, 0, 2. As the
        // shift is the same for all four at a time, no two ever want the same place. Sizes needs
        // as many entries as At, so the 8 changes with the list of shifts.
        foreach (var (i, card) in cards.Index())
            card.Add(new MovesWithQuestions { At = [.. new[] { 0, 0, 0, 0, 1, 2, 1, 3 }.Select(on => places[(i + on) % 4])], Sizes = [.. Enumerable.Repeat(card.Scale.X, 8)] });
        // The scene comes with a figure of its own, which makes room for the two below. First
        // throws if no child has an Actor.
        scene.Children.First(piece => piece.Get<Actor>() is not null).Destroy();
        scene.Add(Friend("panda", -760, Pose.Wave, 1.2f, -540).Looks(8, 4));
        scene.Add(Friend("🐘", 740, Pose.Sit, 1.55f, -500));
        // Index n is the page for card n: the bed for the bedroom, the pancakes for the kitchen,
        // the bath for the bathroom, the sneeze for the garden.
        scene.Get<C2_L08_V3>()!.opens = [SleepsOnTheBed(), EatsAll(), FillsTheBath(), Sneezes()];
        // The part only refers to the pages; they have to hang in the scene as well to be seen.
        // They come last, so an open page covers cards and friends.
        foreach (var page in scene.Get<C2_L08_V3>()!.opens) scene.Add(Later(page));
        return scene;
    }

    // There is room for Panda, too.
    static Node SleepsOnTheBed() => View(Place.Bedroom, Mood.Night, 1.4f, 0, 60,
        Near("bed", 0, -150, 1150).Sounds("fx:bounce", .2f),
        Friend("🐘", -30, Pose.Sleep, 2.2f, -190).Floating(),
        Friend("panda", 90, Pose.Sleep, .85f, 160).Floating().Meant(),
        Pic("💤", 560, 330, 260).Grows(1.3f, .2f, .8f)).Bare();

    /// <summary>
    /// The pancakes lie on an arc that ends by the elephant's head: i * (4 - i) * 55 lifts them by
    /// 0, 165, 220 and 165, while x runs from -240 to 255 and each is turned 30 degrees further.
    /// </summary>
    static Node EatsAll() => View(Place.Kitchen, 1.5f, 200, 60,
        Friend("🐘", 330, Pose.Sit, 2.4f, -430).Feels(Feeling.Laughs),
        Friend("panda", -620, Pose.Hold, 1.2f, NearFeet, "frying-pan").FacingRight().Feels(Feeling.Effort),
        // One after the other flies into her mouth.
        AsOne(Enumerable.Range(0, 4).Select(i => Pic("pancake", -240 + i * 165, 170 + i * (4 - i) * 55, 200).Turned(i * 30)))).Bare();

    // Whoever can't swim needs a pan.
    static Node FillsTheBath() => View(Place.Bathroom, 1.4f, 0, 60,
        Friend("🐘", 260, Pose.Water, 2.3f, -430).Floating(),
        Near("long bath", 260, -280, 800),
        AsOne(Friend("panda", 0, Pose.Cheer, 1, -60).InAHole().Feels(Feeling.Surprised), LyingPan(60, 0, 560)).At(-560, -190).Wobbles(6, .3f, .5f).Wobbles(-6, 1.3f, .5f),
        Flat("water", 0, -390, 1960, 400, Color.Blue.Fade(.6f), 0)).Bare();

    /// <summary>
    /// Everything is blown to the left, away from the elephant at 480, and in this order: the cloud
    /// comes at .1, then at .2 the flower bends and Panda slides from -330 to -400. A new piece
    /// should keep to that direction and start no earlier than the cloud.
    /// </summary>
    static Node Sneezes() => View(Place.Garden, 1.6f, -200, 60,
        Friend("🐘", 480, Pose.Shout, 2.3f, NearFeet),
        Pic("💨", 40, 130, 330).Mirrored().Comes(.1f),
        Pic("🌻", -90, -220, 430).Turns(-60, .2f, .3f),
        Friend("panda", -330, Pose.Fall, 1.1f, -300).Meant().Feels(Feeling.Surprised).Moves(-400, -240, .2f, .8f));

    // As the other one, before anybody has touched it.
    static Node DarkLamp(float x, float y) => AsOne(Box(0, -158, 130, 36, 16, "#2C6CC4", "#1B4A9A"), Oval(0, -85, 120, 130, "#3B8AE0", "#1B4FA8"),
        Cut("M -95 -193 H 95 L 155 8 Q 0 34 -155 8 Z", 0, "#DDD3BF", "#A39B98")).At(x, y);

    // It rains, everything is still outside, and whoever lives in it is carried along.
    public Node V4()
    {
        static Node Guest(string who, float x, float y, float size, Pose pose = Pose.Stand) => Friend(who, x, pose, size, y).Floating();
        // The pose is a parameter because the same bed serves twice: the hen sleeps while it
        // waits, and stands when the bear carries it.
        static Node Bed(float x, float y, Pose hen = Pose.Sleep) => AsOne(Near("bed", x, y, 620), Guest("🐔", x + 20, y + 10, .6f, hen));
        // The duck is listed before the tub, so that its side covers her. With the bed and the
        // sofa it is the other way round, as their guests are on top.
        static Node Bath(float x, float y) => AsOne(Guest("🦆", x, y + 10, .75f, Pose.Cheer), Near("long bath", x, y, 620));
        static Node Sofa(float x, float y) => AsOne(Near("sofa", x, y, 640), Guest("🐑", x, y - 20, .75f, Pose.Sit));
        // A bed is larger than these three.
        static Node Pan(float x, float y) => AsOne(Pic("frying-pan", x, y - 35, 330).Floating(), Guest("🐾🐸", x - 33, y - 27, .42f, Pose.Sit));
        static Node Teddy(float x, float y) => AsOne(Pic("🧸", x, y - 45, 310), Guest("🐌", x + 15, y + 85, .35f));
        static Node Lamp(float x, float y) => AsOne(DarkLamp(x, y - 35).Sized(.8f), Guest("🦋", x, y + 110, .45f));
        static Node Robot(float x, float y) => AsOne(Pic("🤖", x, y, 380), Guest("🐈", x, y + 160, .8f, Pose.Sleep));
        // The x is needed twice, for the spot and for the thing, which is already drawn in the
        // coordinates of the page. Both have to agree, as in Other("pan", -620, Pan(-620, -240)),
        // or the picture leaves its spot. Nothing follows the thing here, because these are the
        // wrong answers.
        static Node Other(string name, float x, Node thing) => Spot(name, x, -210, 460, 420, thing);
        // The second argument of a page is its answer, and just one Spot on that page may bear
        // this name. The first node in a Spot is what waits there; what follows it is what comes
        // of the right answer, so the bed of the first page ends up on the bear, who walks to -500
        // with it. The four on the sofa sit at -265, -70, 125 and 320, with their middle at 27.5,
        // close to the sofa's 30.
        return AskOnPages(Place.Garden, "panda",
            new("Oh no, it's getting wet! I want to sleep in it.", "bed", View(Place.Garden, Mood.Rain, 1.3f, 0, 60, Other("pan", -620, Pan(-620, -240)),
                Spot("bed", 30, -130, 640, 480, Bed(30, -160),
                    // Two legs, and on them a bed with a hen.
                    AsOne(Friend("bear", 60, Pose.Carry, 1, -430).AtIt(), Bed(60, 260, Pose.Stand)).Moves(-500, 0, .5f, 2)),
                Other("lamp", 670, Lamp(670, -210)))),
            new("Now something for the bathroom, please.", "bath", View(Place.Garden, Mood.Rain, 1.6f, 300, Other("teddy", -620, Teddy(-620, -230)),
                Spot("bath", 30, -130, 640, 480, Bath(30, -160),
                    // It's a boat now.
                    AsOne(Friend("rabbit", 130, Pose.Shelter, 1.05f, -270), Guest("🦆", -180, -140, .8f, Pose.Cheer), Near("long bath", 30, -210, 800))
                        .Moves(-260, 0, .3f, 2).Wobbles(4, .5f, .5f)),
                Other("pan", 680, Pan(680, -240)))),
            new("What do I need in the kitchen?", "pan", View(Place.Garden, Mood.Rain, 1.4f, -300, Other("lamp", -640, Lamp(-640, -210)),
                Spot("pan", 30, -180, 520, 460, Pan(30, -200),
                    // Whoever has a pan needs no umbrella.
                    AsOne(Friend("mouse", 30, Pose.Cheer, 1.25f, -430).AtIt().Feels(Feeling.Laughs), LyingPan(90, 95, 760), Guest("🐾🐸", 0, 105, .6f, Pose.Sit)).Moves(-260, 0, .5f, 2)),
                Other("teddy", 640, Teddy(640, -230)))),
            new("Four friends can sit on it.", "sofa", View(Place.Garden, Mood.Rain, 1.2f, 190, 60, Other("teddy", -660, Teddy(-660, -230)),
                Spot("sofa", 30, -130, 660, 480, Sofa(30, -180),
                    AsOne([Near("sofa", 30, -190, 1020), .. new[] { "bear", "rabbit", "panda", "fox" }
                        .Select((who, i) => Friend(who, -265 + i * 195, Pose.Sit, .85f, -260).Feels(Feeling.Laughs))])),
                Other("lamp", 680, Lamp(680, -210)))),
            new("He's brown and soft, and he wants a hug.", "teddy", View(Place.Garden, Mood.Rain, 1.8f, Other("lamp", -640, Lamp(-640, -210)),
                Spot("teddy", 30, -170, 480, 520, Teddy(30, -200), Friend("fox", 30, Pose.Hold, 1.4f, -430, "🧸").Feels(Feeling.Happy), Pic("❤️", 330, 190, 200).Comes(.2f), Guest("🐌", -330, -430, .5f)),
                Other("robot", 680, Robot(680, -210)))),
            new("We turn it on when it's dark.", "lamp", View(Place.LivingRoom, Mood.Evening, 1.3f, 0, 60, Other("teddy", -720, Teddy(-720, -230)),
                // Whoever likes light comes at once.
                Spot("lamp", 30, -150, 480, 560, Lamp(30, -190), Pic("soft light", 30, 0, 1700), Friend("panda", -300, Pose.Cheer, 1.05f, -430).Shining(), Friend("fox", 350, Pose.Clap, 1, -430).Shining(),
                    Pic("lamp", 30, -190, 430), Guest("🦋", 30, 0, .5f).Moves(30, 330, .1f, 1).Shining()),
                Other("pan", 740, Pan(740, -240))).Bare()));
    }

    /// <summary>
    /// Each entry holds the spoken lines and the page behind them; the speaker's name may be
    /// followed by a mood. The door comes twice from one method, so the house stays exactly where
    /// it was when it opens. Delays inside the pages are fixed numbers, so a longer or shorter line
    /// means looking at them again.
    /// </summary>
    public Node V5() => Story(
        ([("mouse", "Knock, knock! Are you at home?")], AtTheDoor(isOpen: false)),
        ([("panda happy", "Hello, Mouse! Come into my house!")], AtTheDoor(isOpen: true)),
        ([("panda", "This is my living room. Sit down!"), ("mouse scared", "Help! Where am I?")], SoftSofa()),
        ([("mouse", "Do you have a garden?"), ("panda proud", "I have a garden with ten flowers!")], TenFlowers()),
        ([("zarir yummy", "Mmm! Your garden tastes so good!"), ("panda angry", "Zarir! Don't eat my flowers!")], ZarirEats()),
        ([("panda", "Come into the kitchen. I have cake!"), ("zarir shy", "Sorry, Panda! This one is for you.")], TheLastFlower()));

    // It is a large door for her.
    static Node AtTheDoor(bool isOpen) => View(Place.Street, 1.8f, 400, 60,
        Box(430, 80, 1500, 1100, 0, "#FFE3B0", "#EDBE85"),
        Box(720, 200, 300, 230, 0, "#CDEBFF", "#9CCFF5"), Near("window", 720, 190, 380),
        isOpen ? AsOne(PandasRooms.Empty("living room", 560, 860).At(130, 20), Friend("panda", 130, Pose.Wave, 1.25f, -390).Feels(Feeling.Happy).Looks(-3, -8))
            : AsOne(Box(130, 20, 560, 860, 0, "#4FA58C"), Near("cottage door", 130, 0, 900)),
        Box(130, 20, 590, 890, 40, Color.Clear).Edged(30, "#B9713F"),
        Near("roses", 720, -300, 620),
        isOpen ? Friend("mouse", -330, Pose.Wave, .95f, -400).FacingRight().Feels(Feeling.Happy) : Friend("mouse", -330, Pose.Knock, .95f, -400).AtIt().FacingRight(),
        Pic("🎁", -560, -330, 200));

    // Whoever sits down on it sinks in: only ears look out.
    static Node SoftSofa() => View(Place.LivingRoom, 1.5f, 300, 40,
        Group("sofa", -150, -40, 0, 0,
            Box(0, -70, 760, 360, 80, "#4C8DFF", "#356FD8"),
            Group("seat", 0, 60, 700, 700,
                new Mask(),
                Friend("mouse", 0, Pose.Stand, 1.2f, -280).Appears(2.4f).Moves(0, -500, 2.4f, .5f).Sounds("fx:bounce", 2.4f)),
            Box(0, -205, 800, 190, 60, "#6BA3FF", "#3F7BE6"),
            Box(-400, -170, 120, 290, 60, "#5C97FF", "#356FD8"),
            Box(400, -170, 120, 290, 60, "#5C97FF", "#356FD8"),
            Friend("mouse", 0, Pose.Sit, 1.2f, -270).Leaves(2.4f)).Sized(1.3f),
        Friend("panda", 720, Pose.Point, 1.35f, -480).Does(Pose.Eyes, 3).Feels(Feeling.Surprised, 3).Looks(-8)).Bare();

    // All ten are there while he says it. Then one after the other is pulled away, and somebody's ears go along below.
    static Node TenFlowers() => View(Place.LivingRoom, 1.3f, 0, 0,
        Group("window", 60, 130, 1180, 640,
            [
                new Mask { Radius = 40 },
                Landscape(Place.Garden, 1.1f, -90, 60),
                // In two rows, so that they can be counted.
                .. SideBySide(10, 92).Select((x, i) => Pic("🌷", x - 90, i % 2 == 0 ? 20 : -170, 230).Moves(x - 90, -480, 5 + i * .2f, .25f)),
                Friend("zarir", -760, Pose.Stand, .9f, -590).Moves(620, -590, 4.8f, 2.2f),
            ]),
        Box(60, 130, 1200, 660, 44, Color.Clear).Edged(30, "#FFF6E6"),
        Near("curtain", -600, 120, 860),
        Near("curtain", 720, 120, 860).Mirrored(),
        Friend("mouse", -740, Pose.Ask, 1.35f, -540).Looks(8, 4).Does(Pose.Head, 5.4f).Feels(Feeling.Surprised, 5.4f),
        Friend("panda", 810, Pose.Stand, 1.25f, -540).Looks(-8).Does(Pose.Promise, 2.4f).Feels(Feeling.Proud, 2.4f)).Bare();

    /// <summary>
    /// The delays make a chain: Panda starts at 1.4 and runs for .8, so he arrives at 2.2, takes
    /// his head in his hands at 2.3, is looked at from 2.6, and at 3.6 Zarir is ashamed. Moving one
    /// of them means moving those after it.
    /// </summary>
    static Node ZarirEats() => View(Place.Garden, 2, -300, 0,
        Friend("panda", 1300, Pose.Run, 1.3f, -300).Moves(560, -300, 1.4f, .8f).Does(Pose.Head, 2.3f),
        Near("white fence", 500, -200, 1500),
        Friend("zarir", -330, Pose.Eat, 1.7f, -600, "🌷").FacingRight().Feels(Feeling.Shy, 3.6f).Looks(8, 0, 2.6f),
        Pic("🌿", -790, -330, 300),
        Pic("tufts", 100, -410, 2000));

    /// <summary>
    /// The flower changes hands through two Zarirs in the same place: the one with the flower
    /// leaves at 3.4, just when the one without it appears, and Panda gets his at 3.6. The two need
    /// the same position and size, or he seems to jump.
    /// </summary>
    static Node TheLastFlower() => View(Place.Kitchen, Mood.Evening, 1.6f, 200, 0,
        Friend("panda", -660, Pose.Point, 1.35f, -440).Gets("🌷", 3.6f).Feels(Feeling.Happy, 3.6f).Looks(8),
        Friend("zarir", 740, Pose.Hold, 1.2f, -430, "🌷").Feels(Feeling.Shy).Leaves(3.4f),
        Friend("zarir", 740, Pose.Shoulders, 1.2f, -430).Feels(Feeling.Shy).Appears(3.4f),
        Plank(0, -440, 2000, 260),
        Pic("🎂", -70, -110, 520).Floating(),
        Friend("mouse", 270, Pose.Eat, 1, -370));
}
