/*
 * Builds V4, a quiz in which nine things are dragged into a bag that grows, and V5, the story of
 * what comes of it. V4 ties everything together by number: question k is answered by item k, and
 * its room and reply stand at k - 1. C1_L18_V4 then reaches into these nodes by position and by
 * names such as "bag", "packed 3" and "then", so order and names are part of the agreement. V5
 * gives C1_L18_V5 six lines and seven pictures, as each line leads from its picture to the next.
 */
namespace Kestova.Camps;

// The bag that becomes too big.
public sealed partial class C1_L18
{
    // He looks for his things all over the house, until it is morning.
    public Node V4()
    {
        var part = new C1_L18_V4 { isTutorial = true };
        // What else lies there could go into a bag, too. The cat is never asked for.
        (string Line, string Reply, Sprite Thing, Sprite[] Others, Node Room)[] found =
        [
            ("Put the pencil in the bag.", "Jump, cat, jump!", Pencil, [Pen, Scissors], Room(Place.Bedroom, Mood.Evening, 300,
                AsOne(Friend("🐈", 170, Pose.Sleep, .9f, 60), Fox(Pose.Beckon)),
                AsOne(Friend("🐈", 170, Pose.Jump, 1, 60).Floating().Moves(90, 130, 0, .4f), Fox(Pose.Cheer)),
                Near("wooden bed", 560, -60, 960), Duvet(610, -60, 980, 260, Color.Purple))),
            ("Put the ruler in the bag.", "Oh! Hello, Elephant!", TheRuler, [TheCrayon, Scissors], Room(Place.Bathroom, Mood.Evening, 0,
                AsOne(Bath(), Friend("fox", 480, Pose.Cheer, 1.3f, -330).Wears(Clothes.Bathing), Pic("🫧", 200, 150, 260), BathFront()),
                AsOne(Bath(), Pic("splash", 480, 130, 860), Friend("🐘", 480, Pose.Cheer, 1.2f, -260), BathFront()))),
            ("Now the scissors, please.", "Oh no! My noodles!", Scissors, ["📘", TheCrayon], Room(Place.Kitchen, Mood.Evening, -200,
                Fox(Pose.Eat, "🍝").Feels(Feeling.Yummy),
                AsOne(Fox(Pose.Sneeze), Pic("🍝", 490, 390, 270).Turned(170)))),
            ("Fox needs his pen, too.", "Good night, pen!", Pen, [TheCrayon, "📕"], Room(Place.LivingRoom, Mood.Night, 200,
                Fox(Pose.SitOnTheGround).Feels(Feeling.Tired),
                AsOne(Fox(Pose.SitOnTheGround).Feels(Feeling.Asleep), Pic("💤", 760, 340, 230), Friend("🐁", 480, Pose.Sleep, .9f, 300)),
                Pic("soft light", 560, 60, 1200))),
            ("Put the crayon in the bag.", "Hello! Who are you?", TheCrayon, ["🖌️", "📕"], Room(Place.Garden, Mood.Night, 0,
                Fox(Pose.Dig),
                AsOne(Fox(Pose.Head).Feels(Feeling.Surprised), Friend("🦔", 480, Pose.Wave, .8f, -430)),
                Pic("🌕", 130, 300, 220))),
            ("And the red book!", "Ouch! My books!", "📕", ["📘", "📗"], Room(Place.Library, Mood.Night, 0,
                AsOne(Fox(Pose.Read).Feels(Feeling.Asleep), Pic("💤", 770, 280, 210)),
                AsOne(Fox(Pose.Fall), Pic("📚", 610, -140, 310).Turned(30).Comes(.1f)),
                Pic("soft light", 560, 60, 1200))),
            ("Fox is always hungry. Put the apple in the bag.", "Wow! Three apples!", "🍎", ["🍌", "🍐"], Room(Place.Farm, Mood.Evening, -200,
                Fox(Pose.Climb).Feels(Feeling.Hungry),
                AsOne([Fox(Pose.SitOnTheGround).Feels(Feeling.Surprised),
                    .. SideBySide(3, 230).Select((x, i) => Pic("🍎", 500 + x, 600, 170).Moves(500 + x, 330 - i % 2 * 60, i * .1f, .4f))]),
                Pic("scenery/fruit tree", 640, 40, 900).Floating())),
            ("Teddy wants to go to school!", "Good morning, Teddy!", "🧸", ["⚽", "🚗"], Room(Place.Bedroom, Mood.Day, -300,
                Friend("fox", 640, Pose.SleepInBed, 1.3f, -390).AtIt(),
                Friend("fox", 640, Pose.WakeUp, 1.3f, -390).AtIt())),
            ("Cake, too? Oh, all right.", "Oh no! My cake!", "🎂", ["🧽", "🍳"], Room(Place.Kitchen, Mood.Day, 200,
                Fox(Pose.Mouth).Feels(Feeling.Hungry),
                Fox(Pose.Cry))),
        ];
        // Where the right thing lies in each room.
        int[] first = [0, 2, 2, 1, 0, 1, 1, 2, 0];
        // Question 0 only opens the game and is told during the demonstration. With it in front,
        // the number of a question is also the index of its item.
        part.problems = [Ask("Look! Fox is packing his bag."), .. found.Select(f => Ask(f.Line))];
        // No entry for question 0 here, so the part reads at questionNum - 1: question 2, the
        // ruler, is answered by "Oh! Hello, Elephant!"
        part.replies = [.. found.Select(f => new Question { _questionText = f.Reply, _questionAudio = Spoken(f.Reply, "fox") })];
        // The cat has number 0, which no question asks for. After the last question it goes to the
        // bag by itself.
        Node cat = Lies("🐈", 0, -120, 135);
        Node[] things = [.. found.Select((f, i) => Lies(f.Thing, i + 1, At(i, 0), -235))];
        // Numbers go on after the cat and the nine things, so room 2 has 14 and 15. This counts on
        // exactly two others for each room, as does the making of the rooms below.
        Node[] others = [.. found.SelectMany((f, i) => f.Others.Select((other, k) => Lies(other, 10 + i * 2 + k, At(i, k + 1), -235)))];
        // Cat, things, others: this order must agree with the numbers given to Lies. What is
        // dragged is the first child; the node around it is what goes into the room.
        part.itemsList = [.. things.Prepend(cat).Concat(others).Select(home => home[0])];
        // The part shows this mark when a drag begins, and hides it again when the thing is
        // dropped outside.
        foreach (var item in part.itemsList) item.Add(RightMark(270, 270));
        // The hand shows the way with the pencil, the answer to question 1, which the child then
        // packs.
        part.firstTutorialTrans = part.itemsList[1];
        // The place must stay the first child, because Fill looks there for "then", the scene that
        // takes over from the waiting one. Only the last room has the cat, which must be in sight
        // when it climbs in.
        part.rooms = [.. found.Select((f, i) => AsOne(f.Room, things[i], others[i * 2], others[i * 2 + 1], i == found.Length - 1 ? cat : null))];
        // The demonstration comes before the first question, so nothing else would have picked a
        // room yet.
        part.rooms.ShowOnly(0);
        // The bag's picture is 560 high and sits 280 above the group's origin, so scaling leaves
        // its foot in place. It grows from .76 by .027 for each question, to about 1 after the
        // ninth. Multiplying by 4 modulo 9 gives the nine things nine different places: number 1
        // gets 4, so x = 18 and no turn; number 9 gets 0, so x = -150 and 36 degrees. The bag is
        // listed last and hides their lower ends.
        part.slot = Group("place for the bag", -560, -120, 560, 560,
            new Shape { Color = Color.Clear },
            new InventorySlot(),
            // It grows from its foot. The cat sits on all the rest.
            Group("bag", 0, -260, 0, 0,
            [
                .. found.Select((f, i) => Later($"packed {i + 1}", Pic(f.Thing, (i + 1) * 4 % 9 * 42 - 150, 505 + (i + 1) % 3 * 34, 190).Turned((i + 1) * 4 % 9 * -9 + 36))),
                Later("packed 0", Pic("cat sits", 30, 720, 260)),
                Pic("🎒", 0, 280, 560),
            ]).Sized(C1_L18_V4.Empty));
        // The slot comes after the rooms and so stays in view in front of whichever is shown. Sign
        // and hand lie above both.
        return Scene(part,
        [
            .. part.rooms,
            part.slot,
            part.wrongSign = WrongSign(170),
            part.cursorObj = Later(Finger()),
        ]);

        // Puts the right thing, place 0, at the spot that first names, and the others at the next
        // two, going round. In room 1, where first is 2, they lie at 790, -140 and 180. The three
        // never share a spot. first needs an entry for each room.
        float At(int room, int place) => ((first[room] + place) % 3) switch { 0 => -140, 1 => 180, _ => 790 };
        static Node Lies(Sprite thing, int number, float x, float y) => DropQuiz.Lying(thing, number, x, y, 300);
        // Place and size are fixed, so that he does not jump when one scene gives way to the
        // other.
        static Node Fox(Pose pose, Sprite? holds = null) => Friend("fox", 500, pose, 1.5f, -410, holds);
        // BathFront has the same place and size. Whoever is listed between the two sits in the
        // bath.
        static Node Bath() => Pic("scenery/long bath", 480, -190, 980);
        static Node BathFront() => Pic("scenery/long bath front", 480, -190, 980);
        // Without the thing something else happens there.
        static Node Room(Place place, Mood hour, float x, Node waits, Node then, params IEnumerable<IPiece?> there) =>
            View(place, hour, 1.4f, x, 60, [.. there, waits, Later("then", AsOne(new Instead { of = waits }, then))]).Bare(Furnishing.Bed | Furnishing.Bath | Furnishing.Table);
    }

    /// <summary>
    /// The bag from the game is now too heavy. In the third section, index 2, the picture changes a
    /// second before Pip speaks, so he speaks of what is already seen.
    /// </summary>
    public Node V5()
    {
        var part = new C1_L18_V5();
        Tell(part,
            ("fox", "I'm off to school! Pencil, come in!"),
            ("fox", "Now my ruler, scissors and crayons!"),
            ("pip", "Oh, Fox! Your bag is so big!"),
            ("fox", "I'm strong! One, two, three, up!"),
            ("pip", "No cake, no teddy, and no cat!"),
            ("fox", "That's better. Let's go!"));
        Node[] pages = [ComeInPencil(), FoxThrows(), FoxSitsOnIt(), LargerThanHe(), UnderTheBag(), PipTakesThemOut(), OffToSchool()];
        // The part turns the pages through Node[0].Children, so they need this common parent as
        // the first child of the scene. Only the first page is there from the start.
        return Scene(part, new Node("pictures") { With = { pages.Select((p, i) => i == 0 ? p : Later(p)) } }.Fill());
    }

    /// <summary>
    /// The place's own bed is taken away to leave room for the bag. Being for the day, the sunlight
    /// is never null here.
    /// </summary>
    static Node InBedroom(float zoom, float x, float y, params IEnumerable<IPiece?> there) => View(Place.Bedroom, zoom, x, y, [SunThroughTheWindow(Mood.Day), .. there]).Bare(Furnishing.Bed);

    static Node Bag(float x, float y, float size) => Pic("🎒", x, y, size);

    static Node ComeInPencil() => InBedroom(1.4f, 300, 60,
        Friend("fox", 430, Pose.Beckon, 1.6f, -620).Feels(Feeling.Happy).Looks(-8, 6),
        Bag(-60, -150, 430),
        Pic(Pencil, -560, -150, 330).Turned(20).Bobs(0, 70, .5f).Bobs(0, 70, 1.5f));

    /// <summary>
    /// The five things form an arc, highest at the second: y is 250, 290, 250, 210, 170. Each hops
    /// .4 after the one before, from .3 to 1.9, so the throw seems to run towards the bag.
    /// </summary>
    static Node FoxThrows() => InBedroom(1.4f, -200, 60,
    [
        Friend("fox", -480, Pose.Throw, 1.5f, -560).AtIt().FacingRight().Feels(Feeling.Laughs),
        .. new Sprite[] { TheRuler, Scissors, TheCrayon, TheCrayon, TheCrayon }.Select((thing, i) => Pic(thing, -170 + i * 230, 290 - Math.Abs(i - 1) * 40, 240).Turned(i * 40 - 30).Bobs(0, 60, .3f + i * .4f)),
        Bag(560, -200, 620),
    ]);

    // It won't close.
    static Node FoxSitsOnIt() => InBedroom(1.3f, 0, 0,
        Friend("fox", 0, Pose.Sit, 1.1f, 0).Feels(Feeling.Effort).Bobs(0, 90, .4f).Bobs(0, 90, 1.4f).Bobs(0, 90, 2.4f),
        Pic(TheRuler, -200, 10, 300).Turned(30), Pic(Scissors, 210, 20, 260).Turned(20), Pic(TheCrayon, 290, -60, 230).Turned(50),
        Bag(0, -210, 620));

    /// <summary>
    /// Teddy and cake are listed before the bag, so they stick out of it. Fox's walk starts at 5.5
    /// and takes .4, and he begins to push at 5.9, just as he arrives; the times depend on each
    /// other.
    /// </summary>
    static Node LargerThanHe() => InBedroom(1.2f, 0, 0,
        Pic("🧸", -170, 235, 330).Turned(14), Pic("🎂", 40, 300, 300),
        Friend("🐈", 420, Pose.Jump, .9f, 240).Moves(250, 60, .6f, .5f).Does(Pose.Sit, 1.2f),
        Bag(40, -90, 900),
        Friend("pip", -640, Pose.Head, 1.2f, -420).Feels(Feeling.Surprised).Looks(8, -8),
        Friend("fox", 720, Pose.Cheer, 1.1f, -400).AtIt().Feels(Feeling.Proud).Moves(590, -400, 5.5f, .4f).Does(Pose.Push, 5.9f).Feels(Feeling.Effort, 5.9f));

    // One, two, three … down.
    static Node UnderTheBag() => InBedroom(1.4f, 200, 60,
        Friend("fox", 330, Pose.Cheer, 1.4f, -230).Turned(90).Feels(Feeling.Surprised),
        Bag(170, -70, 680).Turned(-14).Moves(170, 0, .1f, .2f).Moves(170, -70, .3f, .2f),
        Friend("🐈", 190, Pose.Sit, .75f, 190),
        Friend("pip", 760, Pose.Head, 1.2f, -420).Feels(Feeling.Scared).Looks(-8, 3));

    /// <summary>
    /// The cake has landed at 1.0, and Fox cheers up at 1.5. The page stays for the last line,
    /// "That's better."
    /// </summary>
    static Node PipTakesThemOut() => InBedroom(1.3f, -200, 60,
        Bag(-330, -180, 560),
        Friend("pip", -330, Pose.Throw, 1.1f, 20).AtIt().FacingRight().InAHole(),
        Friend("fox", 460, Pose.SitOnTheGround, 1.5f, -420).Feels(Feeling.Sad).Feels(Feeling.Happy, 1.5f).Looks(-8, -3),
        Pic("🧸", 130, -270, 250),
        Friend("🐈", 800, Pose.Sit, .9f, -400),
        Pic("🎂", 0, 330, 240).Moves(440, 380, .2f, .8f));

    /// <summary>
    /// Bag, cat and Fox are placed within one group, so a single move takes them along and the cat
    /// stays on the bag. Pip has his own, which ends at 2.2, just before theirs at 2.3.
    /// </summary>
    static Node OffToSchool() => View(Place.Hills, 1.2f, 0, 40,
        Pic(School, 640, 30, 480),
        Friend("pip", -700, Pose.Run, .8f, -270).FacingRight().Moves(-330, -270, .2f, 2),
        Group("on the way", -600, 0, 0, 0,
            Pic("🎒", -210, -90, 330),
            Friend("🐈", -220, Pose.Sit, .8f, 50).FacingRight(),
            Friend("fox", 0, Pose.Run, 1.4f, -440).AtIt().FacingRight().Feels(Feeling.Laughs)).Moves(150, 0, .1f, 2.2f),
        Near("wildflowers", -820, -420, 560));
}
