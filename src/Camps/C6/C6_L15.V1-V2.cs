/*
 * Builds two picture lessons, V1 and V2: a story told in captioned scenes, with questions that are
 * answered by touching a spot in a scene. Asks joins the texts and the page of a question, Choice
 * and Spot make the parts to touch, and AskOnPages gathers the questions under a place and a host.
 * LooksFirst then adds the story scenes. Question and page are linked by text alone, so an answer
 * must be spelt like the name of a spot on its page. The small builders make new nodes at each
 * call and keep no state.
 */
using static Kestova.Camps.Teeth;

namespace Kestova.Camps;

// The mouth is large, and the dentist is small.
public sealed partial class C6_L15
{
    /// <summary>
    /// The centre rises with the size, so that large and small beds stand on nearly the same floor:
    /// a size of 1100 gives y = -12, and 800 gives y = -126.
    /// </summary>
    static Node Bed(float x, float size = 1100) => Pic("🛏️", x, -430 + size * .38f, size).Floating();

    // Its bristles go to and fro over his teeth.
    static Node Broom(float x, float y)
    {
        var broom = Pic("🧹", x, y, 560);
        // 270 is the middle of the swing; the strokes below go 12 degrees to either side of it.
        broom.Angle = 270;
        // Stroke i starts at i * .5 and lasts half a second, so the eight strokes join without a
        // pause and the last one ends at 4 seconds. The result of Turns is dropped, so the loop
        // relies on Turns adding its movement to this very node.
        for (var i = 0; i < 8; i++) broom.Turns(i % 2 == 0 ? 258 : 282, i * .5f, .5f);
        return broom;
    }

    /// <summary>Three things to choose from, beside whoever they are about.</summary>
    static QuestionPage Asks(string line, string answer, string right, string wrong, Node page) => new(line, answer, page, right) { Wrong = wrong };

    /// <summary>
    /// The spot shows waits() until it is found, and then the pieces in found. A wrong choice has
    /// nothing to show, so for an empty list Spot is called without one. Place and size are the
    /// same for all choices (y -60, 520 by 720), which leaves x as the means to keep neighbours
    /// apart: at -590, 0 and 590 they stand 70 units clear of each other.
    /// </summary>
    static Node Choice(string name, float x, Func<Node> waits, params IEnumerable<IPiece?> found) => found.Any() ? Spot(name, x, -60, 520, 720, waits(), found) : Spot(name, x, -60, 520, 720, waits());

    /// <summary>
    /// The closed crocodile is made before the page because two things need the same node: the page
    /// that shows it and the Instead that names it as the one to be replaced by the open jaws. A
    /// second call of Croc would give Instead a node that is not in the picture.
    /// </summary>
    public Node V1()
    {
        // Nobody can count them yet.
        var shut = Croc(-230, Pose.SitOnTheGround, 1.5f, y: -430);
        // In a Spot the first node after the numbers is the waiting picture and the others belong
        // to the find. Under the bed, a second Bed comes last among them, so it lies over head and
        // tail and lets just their ends look out. The story's sweets are spread by number: i from
        // 0 to 10 gives x from -850 to 850, heights change between -340 and -280, and i = 0, 3, 6
        // and 9 are lollies.
        return AskOnPages(new C6_L15_V1(), Place.River, "mouse",
            Asks("How many teeth does Crocodile have?", "60", "Sixty! Count them, but don't go too near.", "Look at that long mouth!",
                View(Place.River, 1.4f, 0, 60, [shut, .. Boards("60", ["70", "16", "60"], new Instead { of = shut }, Jaws(-230, 10, 1.15f), Mouse(-230, Pose.Count, 1, -220), Pic("✨", -560, 230, 200).Comes(.1f), Pic("✨", 100, 230, 200).Comes(.3f))])),
            Asks("Bear says \"dentist\", and Crocodile is hiding where he sleeps. Find him!", "under the bed", "Right. He forgot his tail.", "It's soft, and it has a blanket.",
                View(Place.Bedroom, 1.4f, 100, 60, Choice("in the box", -640, () => Pic("📦", -640, -190, 480)),
                    Spot("under the bed", 0, -150, 760, 560, Bed(0, 800), Pic(Tail, 420, -290, 430).Floating(), Pic(Role.Of(Crocodile).Head, -350, -330, 270).Floating().Trembles(.2f), Bed(0, 800)),
                    Choice("behind the plant", 720, () => Pic("🪴", 720, -130, 600)))),
            Asks("Who is the dentist?", "Mouse", "Yes, and she doesn't need a ladder.", "She's tiny, and she has a lamp.",
                View(Place.Hospital, 1.4f, -100, 60, Choice("Bear", -590, () => Friend("bear", -590, Pose.Stand, 1.25f, -440)),
                    Choice("Mouse", 0, () => Friend("mouse", 0, Pose.Stand, 1.5f, -440), Mouse(0, Pose.Hold, 1.8f, -440, "🔦").Feels(Feeling.Proud)),
                    Choice("Owl", 590, () => Friend("owl", 590, Pose.Stand, 1.35f, -440)))),
            Asks("Something sweet is stuck between his teeth. What is it?", "a chocolate egg", "Right, a whole egg!", "It's brown, and you can eat it.",
                View(Place.Hospital, 1.4f, 0, 60, Jaws(0, -20, 1.35f),
                    Spot("a carrot", "🥕", -340, 130, 300),
                    Spot("a chocolate egg", 340, 130, 320, 300, Pic(ChocolateEgg, 340, 130, 300),
                        Pic(ChocolateEgg, 340, 130, 300).Moves(400, -120, .2f, .6f).Wobbles(12, .9f), Mouse(190, Pose.Pull, .9f, -230).AtIt().FacingRight()),
                    Spot("a piece of cheese", "🧀", 0, 130, 300))))
        .LooksFirst(
            ([(Crocodile, "I have sixty teeth, and they all love sweets!")],
                View(Place.River, 1.6f, 0, 60,
                    [Croc(0, Pose.SitOnTheGround, 1.4f, y: -300).Feels(Feeling.Proud),
                        .. Enumerable.Range(0, 11).Select(i => Pic(i % 3 == 0 ? "🍭" : Sweets, i * 170 - 850, -340 + i % 2 * 60, 250))])),
            ([(Crocodile, "Ouch! My tooth hurts.")], View(Place.River, 1.8f, 200, 60, Croc(0, Pose.Mouth, 1.3f, y: -480).Feels(Feeling.Cries), Pic("💥", 300, 130, 300).Comes(.4f))),
            ([("bear", "That's toothache. You must go to the dentist!")], View(Place.River, 1.5f, -200, 60, Croc(-430, Pose.Mouth, 1.15f, y: -450).Feels(Feeling.Sad), Friend("bear", 380, Pose.Point, 1.35f, -450))),
            ([(Crocodile, "The dentist? I'm not at home!")], View(Place.Bedroom, 1.5f, 100, 60, Pic(Tail, 630, -250, 640).Floating().Turns(-8, .6f, .4f).Turns(6, 1.2f, .4f), Bed(-80))),
            ([("bear", "Come on! She's very friendly.")], View(Place.Bedroom, 1.4f, -100, 60, AsOne(Pic(Tail, 130, -270, 560).Floating(), Friend("bear", 560, Pose.Pull, 1.3f, -430).AtIt()).Moves(110, 0, .3f, 2), Bed(-430, 900))),
            ([(Crocodile, "Mmm! Mmm!")], View(Place.Hospital, 1.8f, 0, 60, Croc(0, Pose.Mouth, 1.35f, y: -500).Feels(Feeling.Scared).Trembles())),
            ([("mouse", "Good morning! I'm the dentist. Open, please!")], View(Place.Hospital, 1.5f, 200, 60, Mouse(-430, Pose.Hold, 1.5f, -430, "dentists-mirror").FacingRight(), Croc(380, Pose.Mouth, 1.2f, y: -450).Feels(Feeling.Surprised))),
            ([(Crocodile, "You? Ha, ha, ha!")], View(Place.Hospital, 1.4f, -200, 60, Jaws(170, -20, 1.3f), Mouse(-860, Pose.Hold, 1, -430, "🔦").Moves(-30, -210, .3f, 1.6f))),
            ([("mouse", "Fifty-eight, fifty-nine … and here is a brown one!")], View(Place.Hospital, 1.6f, 0, 60, Jaws(0, -25, 1.35f, brown: 10), Mouse(20, Pose.PointUp, 1, -290, "🔦").FacingRight())),
            ([("mouse", "It isn't a hole. It's chocolate!")], View(Place.Hospital, 1.6f, 100, 60, Jaws(0, -25, 1.35f), Mouse(-280, Pose.Pull, 1.05f, -290).AtIt().FacingRight(), Pic(ChocolateEgg, 190, -90, 430).Turns(-14, .4f, .4f).Turns(12, 1, .4f))),
            ([(Crocodile, "My toothache has gone! Can I eat that now?"), ("mouse", "No! You mustn't eat so many sweets.")],
                View(Place.Hospital, 1.4f, -100, 60, Croc(-480, Pose.Beg, 1.15f, y: -430).Feels(Feeling.Hungry), Pic(ChocolateEgg, 30, -240, 360), Mouse(520, Pose.Refuse, 1.6f, -430).Feels(Feeling.Angry))),
            ([(Crocodile, "I'm brushing sixty teeth. Oh, it's morning!")],
                View(Place.River, 1.6f, 200, 60, Pic("☀️", 660, -200, 330).Moves(660, 300, .5f, 2.5f), Jaws(-330, -10, 1.1f), Broom(250, 60),
                    Pic("🫧", -560, 130, 200).Comes(.6f), Pic("🫧", -160, -160, 230).Comes(1.2f))))
        .Speaks(Crocodile, with: "zarir");
    }

    /// <summary>
    /// Jun's feet stay at -440 in all his pictures; callers vary place, pose, size and what he
    /// holds.
    /// </summary>
    static Node Jun(float x, Pose pose = Pose.Stand, float size = 1.4f, Sprite? holds = null) => Friend("jun", x, pose, size, -440, holds);

    /// <summary>
    /// The order makes the bite: first the apple, then the pale oval as its flesh, then the thing
    /// inside. Oval and thing share one centre, 40 to the right of the apple, so Apple(Tooth, 0)
    /// has its tooth at x = 40.
    /// </summary>
    static Node Apple(Sprite what, float x) => AsOne(Pic("🍎", x, -140, 560), Oval(x + 40, -160, 290, 270, "#FFF3C8", "#F3DDA0"), Pic(what, x + 40, -160, 190));

    /// <summary>
    /// Movements that follow one another are timed by hand: each start is the earlier start plus
    /// its length. On the roof page the tooth flies up from .1 for .4 seconds and comes down from
    /// .5 for .4, so changing one length means moving the next start. The found house is smaller
    /// and lower than the waiting one (760 at -130 instead of 800 at -60), which makes room for
    /// Owl's head above it. In the story the thrown tooth appears at .8, just as its flight begins.
    /// </summary>
    public Node V2() => AskOnPages(new C6_L15_V2(), Place.Garden, "mei",
            Asks("Which apple is Jun's?", "a tooth", "Yes, and the apple doesn't bite back.", "There is something white in it.",
                View(Place.Garden, 1.4f, 0, 60, Choice("a worm", -590, () => Apple("🐛", -590)), Choice("a tooth", 0, () => Apple(Tooth, 0), Jun(0, Pose.Laugh, 1.35f, "🍎"), Pic("✨", 200, 250, 190).Comes(.2f)), Choice("a nut", 590, () => Apple("🌰", 590)))),
            Asks("Where did Jun throw his tooth?", "onto the roof", "Right! Now a straight new tooth can grow.", "Owl was sitting up there.",
                View(Place.Hills, 1.4f, 200, 60, Choice("into the tree", -620, () => Pic("🌳", -620, -90, 720)),
                    Spot("onto the roof", 30, 0, 700, 860, Pic("🏠", 30, -60, 800), Pic("🏠", 30, -130, 760),
                        Friend("owl", 30, Pose.Head, .62f, 150).Feels(Feeling.Surprised).Meant(),
                        Pic(Tooth, -600, 0, 170).Moves(-60, 470, .1f, .4f).Moves(260, 100, .5f, .4f)),
                    Choice("into the fountain", 680, () => Pic("⛲", 680, -130, 640)))),
            Asks("What can Jun do with his gap?", "whistle", "Pheep, pheep! The bird likes it.", "Listen! The bird is answering.",
                View(Place.Garden, 1.4f, -200, 60, Choice("read", -590, () => Jun(-590, Pose.Read, 1.2f)),
                    Choice("whistle", 0, () => Jun(0, Pose.Sing, 1.3f), Jun(0, Pose.Dance, 1.3f).Feels(Feeling.Sings), Pic("🎵", 230, 330, 190).Comes(.1f),
                        Friend("🐦", -260, Pose.Stand, .8f, 230).Floating().Comes(.2f)),
                    Choice("ride a bike", 590, () => Jun(590, Pose.RideABike, 1.1f)))))
        .LooksFirst(
            ([("jun", "Crunch! … Mei, where is my tooth?")], View(Place.Garden, 1.7f, 100, 60, Jun(0, Pose.Eat, 1.6f, "🍎").Feels(Feeling.Surprised, 1.2f))),
            ([("mei", "There! It's in your apple.")], View(Place.Garden, 1.6f, -200, 60, Friend("mei", -560, Pose.Point, 1.4f, -450).FacingRight(), Pic("🍎", 300, -40, 820), Pic(Tooth, 360, 60, 230))),
            ([("jun", "Whistle, whistle! I'm a flute!")], View(Place.Garden, 1.6f, 200, 60, Jun(-160, Pose.Sing, 1.55f), Near("bough", 560, 330, 1000), Friend("🐦", 480, Pose.Stand, 1, 40).Floating(), Pic("🎵", 200, 300, 190).Comes(1))),
            ([("grandma", "It's a lower tooth. Throw it onto the roof!")], View(Place.Hills, 1.3f, 0, 60, Pic("🏠", 470, 30, 1050), Friend("grandma", -600, Pose.PointUp, 1.25f, -430).FacingRight(), Jun(-180, Pose.Hold, 1.1f, Tooth))),
            ([("jun", "One, two, three!")], View(Place.Hills, 1.3f, 200, 60, Pic("🏠", 560, -60, 900), Jun(-430, Pose.Throw, 1.45f, Tooth).FacingRight(), Pic(Tooth, -200, 240, 190).Comes(.8f).Moves(60, 430, .8f, .5f).Moves(500, 360, 1.3f, .5f))),
            ([("owl", "Whoo! Who's throwing stones?")], View(Place.Hills, 1.6f, -100, 60, Pic("🏠", 60, -520, 1500), Friend("owl", 40, Pose.Head, 1.25f, -200).Feels(Feeling.Angry), Pic(Tooth, 480, -160, 190), Pic("💫", 330, 330, 230))),
            ([("owl", "This is a tooth. But I have a beak!")], View(Place.Hills, 1.9f, 100, 60, Friend("owl", 0, Pose.Hold, 1.7f, -500, Tooth).Feels(Feeling.Surprised))));
}
