/*
 * Builds the search: Fox finds the hiders one after another and then hunts for Pip, who rides on
 * his hat. Fox() returns the two as a pair of nodes, which the pages spread into their lists. From
 * Bear's question on, ThenSearches gives four pages a second picture, and LooksAhead changes to it
 * once sectionNo has passed the page. C3_L14_V4 does the other half: it leaves the old page
 * standing while the next line is already spoken, so the search is seen during the question and
 * the find comes after it.
 */
namespace Kestova.Camps;

// From noon until the moon shines Fox looks everywhere but on his hat.
public sealed partial class C3_L14
{
    /// <summary>Fox with Pip on his hat. She goes where he goes, and looks where he looks.</summary>
    static Node[] Fox(float x, Pose pose, float size = .95f, float y = Ground, Pose pip = Pose.SitOnTheGround, Feeling feels = Feeling.None)
    {
        // Who kneels or sits is lower.
        var (aside, hat) = pose switch { Pose.Kneel => (0, 512), Pose.SitOnTheGround => (0, 480), Pose.Listen => (120, 605), _ => (0, 630) };
        // Fox's pose, not Pip's, decides where she is put, and the offset grows with his size.
        // Kneeling at size 1.3 and y -430 he carries her at -430 + 512 * 1.3, about 236;
        // listening, he tilts his head, so she also moves 120 * size to the side. Poses without a
        // case of their own, Pose.Sit included, use 630. She is drawn at .53 of his size when she
        // sits on the ground pose and at .47 otherwise. The feeling goes to Fox alone.
        Node[] both = [Friend("fox", x, pose, size, y, wears: "🎩").Feels(feels), Friend("pip", x + aside * size, pip, size * (pip == Pose.SitOnTheGround ? .53f : .47f), y + hat * size)];
        // Index 1 is Pip, because the line above puts Fox first. The node made by Friend has to
        // bear an Actor, or this line throws.
        both[1].Get<Actor>()!.IsCarried = true;
        // The order is relied on outside: Pip lies over the hat, and pages that change Fox alone
        // pick him by i == 0, as for his magnifying glass. The offset is worked out once, so the
        // page that lets them walk in maps over both and moves each by the same 500.
        return both;
    }

    // The next place is searched until its own page comes.
    static Node ThenSearches(Node page, Node next) => new Node("page") { With = { new LooksAhead(), page, Later(next) } }.Fill();

    /// <summary>
    /// Sixteen pages, index 0 to 15, and C3_L14_V4 is tied to these numbers. Up to 7 a page is
    /// ended by the base class; from 8 on it stays and the next one covers it. The finds at 10 to
    /// 13 are held back for 4.7 seconds, the last two pages for 1. Whoever adds or removes a page
    /// has to move Covered, Patient and the numbers in DelayOf along with it.
    /// </summary>
    public Node V4()
    {
        // These four are the second pictures of the pages at index 9 to 12, and each goes to the
        // page before the line it belongs to. So underTheTable is handed over with Bear's
        // question, yet is seen while Fox already asks about the table. They show the search and
        // at most a hint; the find has the next page to itself.
        Node underTheTable = View(Place.LivingRoom, Mood.Evening, 1.5f, 0, 0,
            [
                // What they find can be guessed already.
                Pic("🍎", 60, -330, 170),
                Near("laid table", 370, -110, 860),
                .. Fox(-430, Pose.Kneel, 1.3f, -430),
            ]),
            behindTheDoor = View(Place.Kitchen, Mood.Evening, 1.3f, 0, 40, [Fridge(330, -430, "🎂").Sized(1.25f), .. Fox(-330, Pose.Think, 1.15f, -430)]).Bare(),
            inTheBasket = View(Place.LivingRoom, Mood.Night, 1.6f, 300, 0, [Friend("🐈", 330, Pose.Sit, 1, -330).Meant(), Pic("🧺", 330, -150, 640).Wobbles(4, 1), .. Fox(-380, Pose.Kneel, 1.3f, -430)]).Bare(),
            inTheBath = View(Place.Bathroom, Mood.Night, 1.3f, 0, 40,
                [Bath(330, -170, 1100, Friend("🦆", 560, Pose.Sit, .8f, -230).Meant()),
                    Pic("🫧", 60, 90, 240), Pic("🫧", 280, 210, 280), .. Fox(-500, Pose.Listen, 1.15f, -430)]).Bare(Furnishing.Bath);

        // An example of the turn from page 9 to page 10: the line of page 10 starts at once while
        // page 9 is still visible. LooksAhead there finds 10 greater than its index 9 and shows
        // picture 1, the search under the table. After 4.7 seconds, if sectionNo is still 10, page
        // 9 is hidden and page 10 comes with picture 0, the apple, since 10 is not greater than
        // 10. Going back skips this wait.
        return new C3_L14_V4().Tells(
            ("fox", "Ready or not, here I come!", View(Place.Hills, 1.3f, 0, 40,
            [
                .. Fox(60, Pose.Hold, 1.08f, -430, Pose.Point).Select((f, i) => i == 0 ? f.Gets("🔍", 0) : f),
                Near("wildflowers", -800, -380, 700).Mirrored(),
            ])),
            ("fox", "Who is behind the tree? Bear! I can see you!", View(Place.Forest, 1.4f, 200, 50,
            [
                .. Fox(-560, Pose.Point, .95f, -330),
                Friend("bear", 330, Pose.Eyes, 1.6f, -480).Feels(Feeling.Happy).Does(Pose.Cheer, 2.6f).Feels(Feeling.Surprised, 2.6f),
                Pic("🌳", 330, -260, 430),
                Grass(330, -440, 1000),
            ])),
            ("fox", "Two black ears under the bed! Panda!", View(Place.Bedroom, 1.7f, 0, 60,
            [
                PandaUnderHisBed(260),
                .. Fox(-640, Pose.Kneel, 1.1f, -430),
            ]).Bare()),
            ("fox", "Ouch! Who is in my shoe? Mouse!", View(Place.Bedroom, 1.6f, -300, 0,
            [
                .. Fox(-430, Pose.SitOnTheGround, 1.3f, -400, Pose.Laugh, Feeling.Surprised),
                MouseInHerShoe(380, -210, 700),
            ]).Bare()),
            // It is a nice place for a rest.
            ("fox", "And here is Rabbit, behind the stone.", View(Place.Hills, Mood.Evening, 1.5f, 200, 50,
            [
                Friend("rabbit", 330, Pose.Wave, 1.15f, -260),
                Pic("🪨", 60, -230, 760),
                .. Fox(-130, Pose.Sit, .8f, -170),
                Grass(60, -460, 1100),
            ])),
            ("fox", "Hello, Snail! I can see your house.", View(Place.Garden, Mood.Evening, 1.6f, 200, -60,
            [
                .. Fox(-560, Pose.Wave, .85f, -300),
                Friend("🐌", 380, Pose.Stand, 1.9f, -430),
                Near("cottage door", 470, -130, 230),
                Grass(330, -420, 1200),
            ])),
            // Pip is higher up than he is.
            ("fox", "Owl is up in the tree. I can see you, Owl!", View(Place.Forest, Mood.Evening, 1.5f, 0, -260,
            [
                Near("bough", 560, -20, 1200).Mirrored(),
                Friend("owl", 330, Pose.Wave, .95f, -20),
                .. Fox(-200, Pose.PointUp, 1.1f, -660, Pose.Hush),
            ])),
            ("zarir", "Fox can't find me! He can't find me! Oh no!", View(Place.LivingRoom, Mood.Evening, 1.5f, 0, 0,
            [
                .. Fox(-400, Pose.Hush, .9f, -430).Select(f => f.Moves(f.Position.X - 500, f.Position.Y, 0, .01f).Moves(f.Position.X, f.Position.Y, 1.8f, 1.2f).Meant()),
                Friend("zarir", 360, Pose.Laugh, 1.3f, -330).Does(Pose.Head, 3.6f).Feels(Feeling.Scared, 3.6f),
                Pic("box front", 360, -160, 660),
            ]).Bare()),
            ("fox", "Bear, Panda, Mouse, Rabbit, Snail, Owl, Zarir!", View(Place.Meadow, Mood.Evening, 1.3f, 0, 30,
            [
                Friend("bear", -690, Pose.Cheer, 1, -260),
                Friend("panda", -380, Pose.Wave, .95f, -270),
                Friend("zarir", -90, Pose.Think, .9f, -250),
                Friend("rabbit", -230, Pose.Wave, .8f, -420),
                Friend("mouse", -540, Pose.Cheer, .9f, -430),
                Friend("🐌", -800, Pose.Wave, .7f, -400),
                Friend("owl", -240, Pose.Fly, .6f, 130),
                .. Fox(470, Pose.Count, 1.15f, -460, Pose.Count),
            ])),
            ("bear", "But where is Pip?", ThenSearches(View(Place.Meadow, Mood.Evening, 1.6f, 200, 20,
            [
                Friend("bear", -380, Pose.Think, 1.7f, -620).Feels(Feeling.Worried).Looks(8, 2),
                .. Fox(420, Pose.Shrug, 1.1f, -460, Pose.Shrug),
            ]), underTheTable)),
            ("fox", "Is she under the table? I'm looking and looking. No! Only an apple!", ThenSearches(View(Place.LivingRoom, Mood.Evening, 2.4f, 0, 400,
            [
                Pic("🍎", 330, -130, 620),
                Friend("🐛", 330, Pose.Wave, .7f, 130).Floating(),
                .. Fox(-520, Pose.Kneel, 1.3f, -560, feels: Feeling.Surprised),
                Box(0, 480, 1960, 160, 0, "#FF9F9F", "#E0707E"),
            ]).Bare(), behindTheDoor)),
            ("fox", "Is she behind this door? Let me see, let me see. No! Only a cake!", ThenSearches(View(Place.Kitchen, Mood.Evening, 1.6f, 0, 40,
            [
                Box(370, 0, 940, 1100, 40, "#F4FAFF", "#C8DCEE"),
                Pic("🎂", 370, -80, 760),
                .. Fox(-500, Pose.Clap, 1.3f, -560, Pose.Clap, Feeling.Hungry),
            ]).Bare(), inTheBasket)),
            ("fox", "Is she in the basket? I'm opening it … slowly, slowly. No! Only a cat!", ThenSearches(View(Place.LivingRoom, Mood.Night, 1.8f, 300, 0,
            [
                Friend("🐈", 330, Pose.Sit, 1.8f, -130).Feels(Feeling.Tired).Floating(),
                Pic("🧺", 330, -260, 900),
                .. Fox(-520, Pose.Hush, 1.2f, -540, Pose.Hush),
            ]).Bare(), inTheBath)),
            ("fox", "Is she in the bath? I'm listening and listening. No! Only a duck!", View(Place.Bathroom, Mood.Night, 1.5f, 0, 0,
            [
                Bath(430, -260, 1500,
                    Friend("🦆", 430, Pose.Laugh, 1.5f, -170)),
                .. Fox(-480, Pose.Shoulders, 1.2f, -520, Pose.Cheer, Feeling.Surprised),
                Big("💦", 100, 120, 330).Comes(.8f).Moves(-300, 130, 1, .5f).Sounds("fx:splash", 1).Leaves(1.9f),
            ]).Bare(Furnishing.Bath)),
            // We see what he sees: she is only in the water.
            ("mouse", "Fox, look in the water! Who is that, up there on your hat?", View(Place.River, Mood.Evening, 1.3f, 0, 110,
            [
                // They stand behind the bank, and upside down before it.
                .. Fox(230, Pose.Stand, .63f, 5).Select(f => f.Looks(0, -8).Floating()),
                Friend("mouse", -270, Pose.Point, 1, 5).FacingRight().Floating(),
                Group("water", 0, -245, 1960, 620, new Mask(), Stretched("lake at night", 0, 0, 1960, 640), Pic("seeker", 230, 119, 525).Turned(180).Wobbles(2, .3f, .8f).Wobbles(2, 2, .8f)),
                Box(0, 68, 1960, 60, 0, "#7FC46A", "#4C8F47"),
                // The water moves over them.
                .. new[] { -20, -150, -270 }.Select((y, i) => Stroke("M 0 0 q 60 -26 120 0 t 120 0 t 120 0", 8, "#FFFFFF70").At(30 + i * 40, y).Bobs(40, 0, i * .4f, 1.2f)),
                Pic("🪷", -430, -230, 240),
            ])),
            ("pip", "Here I am! You looked everywhere, Fox, but not on your hat!", View(Place.Park, Mood.Night, 1.9f, 0, 0,
            [
                .. Fox(0, Pose.Cheer, 1.6f, -880, Pose.Cheer, Feeling.Surprised).Select((f, i) => i == 0 ? f.Looks(0, -8) : f),
                new Confetti(),
            ])));
    }
}
