/*
 * Tells eight things with a picture each, then asks for seven of them on pages where several
 * things lie in the sand. V2 holds the told lines and the questions, Found makes the pages, and
 * InTheSand makes one thing that can be tapped there. A name ties it together: the page's answer,
 * the spot in the sand and the entry in things must be spelled alike. In V2 the pages are dealt
 * first, then the spots are numbered, and only then are the answers written, since these are
 * numbers of spots. V8 uses InTheSand too.
 */
namespace Kestova.Camps;

// Eight things of a treasure hunt. Then they lie about at the beach, and everybody there has one of them.
public sealed partial class C3_L23
{
    /// <summary>
    /// A thing has its name, the line that tells it, its page, and the question whose answer it is.
    /// The question waits here and not in Found, so that a page needs to know only the name of its
    /// answer. The box has a question too, but no page in Found asks it.
    /// </summary>
    public Node V2()
    {
        (string Name, string Told, Node Page, string Asked)[] things =
        [
            ("map", "This is our map. It shows the way.",
                View(Place.Beach, 1.5f, 200,
                    Friend("fox", -420, Pose.Think, 1.35f, -430).FacingRight(),
                    Lies(Map, 300, -30, 720).Turned(-6),
                    Friend("🐁", 300, Pose.Cheer, 1.1f, -400)),
                "It shows the way. What is it?"),
            ("feet", "Look at the sand! Follow the footprints.",
                View(Place.Beach, 1.6f, -200,
                    Lies(Footprints, -230, -260, 1150),
                    OldLunch(560, -110, 420).Bobs(40, 50, .2f, .4f).Bobs(40, 50, 1.2f, .4f)),
                "Somebody was here! What can we follow?"),
            ("X", "The X is red.",
                View(Place.Beach, 1.5f, 300,
                    Oval(60, -290, 1300, 320, "#F2CF90", "#DDB06A"),
                    Lies("❌", 0, -150, 620),
                    // It is still wet.
                    Friend("🦀", 560, Pose.Hold, 1.2f, -380, "🖌️")),
                "Dig here! Which letter shows the place?"),
            ("hole", "Look! I'm in a big hole.",
                View(Place.Beach, Mood.Day, 1.5f,
                    Lies(Hole, 0, -210, 1400),
                    Friend("fox", -60, Pose.Wave, 1.4f, -300).InAHole(190),
                    Sand(700, -250, 560),
                    Lies("⛏️", 700, -90, 300)),
                "It's deep and dark. What is it?"),
            ("box", "In the hole there is a box.",
                View(Place.Beach, Mood.Evening, 1.4f,
                    Box(0, -330, 2000, 900, 0, "#DDB06A", "#9C6B3C"),
                    Oval(0, -180, 1150, 900, "#6B4026", "#4A2A1A"),
                    Pic("soft light", 0, -130, 900),
                    Lies("chest", 0, -170, 620),
                    Friend("pip", 690, Pose.Point, .85f, 90).Looks(-6, -10),
                    Friend("🪱", -760, Pose.Wave, .6f, -200).Floating()),
                "It's closed! Where is the box?"),
            ("key", "The old key can open it.",
                View(Place.Beach, Mood.Evening, 1.6f, -300,
                    Lies("chest", 330, -110, 720),
                    Lies("🗝️", -60, -90, 420).Turned(45).Moves(130, -90, .3f, .7f),
                    Friend("fox", -480, Pose.Push, 1.3f, -430).AtIt().FacingRight().Feels(Feeling.Effort).Moves(-290, -430, .3f, .7f)),
                "What can open the box?"),
            ("coins", "There are coins in it!",
                View(Place.Beach, Mood.Evening, 1.6f,
                [
                    Friend("pip", 0, Pose.Cheer, 1.15f, -160),
                    Lies("open chest", 0, -230, 820),
                    .. new Vector3[] { new(-470, -310, 260), new(-250, -350, 200), new(330, -350, 230), new(560, -290, 270), new(-640, 130, 170), new(600, 200, 170), new(-330, 330, 140), new(330, 380, 140) }
                        .Select((at, i) => Lies(Coin, at.X, at.Y, at.Z).Turned(i * 67 % 50 - 25)),
                ]),
                "It's round, and it's money. What is it?"),
            ("treasure", "And here's the treasure! It's gold and blue.",
                View(Place.Beach, Mood.Night, 1.7f, 200, 40,
                    Pic("soft light", 0, 30, 1500),
                    Friend("fox", -540, Pose.Mouth, 1.25f, -440).FacingRight().Feels(Feeling.Surprised),
                    Friend("pip", 560, Pose.Clap, 1.25f, -420).Feels(Feeling.Happy).Looks(-8),
                    Lies(Treasure, 0, -170, 560),
                    Lies("✨", 210, 110, 190).Comes(.5f)),
                "It's gold and blue, and it shines. What is it?"),
        ];
        // Deal works on the array itself, as its result isn't used. So it comes before the spots,
        // answers and pages are read from it; dealing again later could part the numbers from the
        // pages they were made for.
        var asked = Found();
        Deal(asked);
        // The told lines come first in problems, so things.Length, which is 8, is also the index
        // of the first question. TurnsWithQuestions gets the same number below, and both follow
        // when a thing is added.
        var part = new C3_L23_V2 { intersectionNo = things.Length, _rightClickAudioClip = Spoken("Yes! Well done!") };
        // The spots of the pages are numbered in one run, not afresh on each page. With three
        // spots on a page, the first has 0 to 2 and the second 3 to 5, and a tap passes that
        // number to ClickItem.
        part.itemsList = [.. asked.SelectMany(page => page.Spots).Select((spot, i) => spot.Calls(part.ClickItem, i))];
        // The answer to a question is the place of its spot in itemsList, written as text, so
        // itemsList must be filled before this line. On the second page, a right spot that comes
        // first there gives "3". Both calls of First throw when a name has no match, so a
        // misspelled answer fails here while the scene is built. A spot that isn't in itemsList
        // would give "-1".
        part.problems = [.. things.Select(t => Ask(t.Told)), .. asked.Select(page => Ask(things.First(t => t.Name == page.Answer).Asked, $"{Array.IndexOf(part.itemsList, page.Spots.First(spot => spot.Name == page.Answer))}"))];
        // Chunk(4) lays the eight things on two sheets of four, in the order in which they are
        // told. Each gets a group with its own name, and its page sits in there under "right",
        // held back by Later.
        part.introPanel = new Node("told")
        {
            With = { things.Chunk(4).Select(sheet => Group("sheet", 0, 0, World.Width, World.Height, sheet.Select(t => Group(t.Name, 0, 0, World.Width, World.Height, Later("right", t.Page))))) },
        }.Fill();
        // The pages go in here in the dealt order, the same in which problems lists their
        // questions, so that page and question keep step. The panel is held back as a whole, and
        // its pages once more one by one.
        part.quizPanel = Later(new Node("asked") { With = { new TurnsWithQuestions { First = things.Length }, asked.Select(page => Later(page.Page)) } }.Fill());
        return On(Place.Beach, Scene(part, part.introPanel, part.quizPanel, part.wrongSign = WrongSign(180)));
    }

    /// <summary>Something in the sand, and what happens with it.</summary>
    static Node InTheSand(string name, float x, float size, params IEnumerable<IPiece?> does)
    {
        // A name that isn't listed is taken as the picture's own name, so a misspelled one doesn't
        // fail here. "coins" and "coin" share a picture, because V2 and V8 name the answer
        // differently.
        Sprite picture = name switch { "map" => Map, "feet" => Footprints, "X" => "❌", "hole" => Hole, "box" => "chest", "key" => "🗝️", "coins" or "coin" => Coin, "treasure" => Treasure, _ => name };
        // What is flat lies lower.
        var y = name is "feet" or "hole" ? -270 : -390 + size * .42f;
        // The area to tap follows the size: a key of 400 gets 340 by 320 at y = -222, a hole of
        // 720 gets 612 by 324 at y = -270. If nothing is given to happen, the same picture is
        // handed in again. Lists that do give something draw their thing anew if it should still
        // be seen, as "feet" does with its footprints.
        return Playing(name, x, y, size * .85f, size * (name is "feet" or "hole" ? .45f : .8f), Lies(picture, x, y, size), does.Any() ? does : [Lies(picture, x, y, size)]);
    }

    // Whatever they find, Grandpa's old lunch has been there before them.
    static QuestionPage[] Found() =>
    [
        new("", "X", View(Place.Beach, 1.4f, 200,
            Friend("fox", -730, Pose.Shrug, 1.1f, -400).FacingRight(),
            InTheSand("coins", -250, 360),
            InTheSand("X", 230, 560, Lies(Hole, 230, -260, 640), OldLunch(230, 10, 420).Moves(230, 110, .1f, .3f)),
            InTheSand("key", 750, 380))),
        new("", "key", View(Place.Beach, 1.5f, -200,
            Friend("🐁", -810, Pose.Shrug, 1.5f, -400),
            // The box comes with its key.
            InTheSand("key", -110, 480, Lies("chest", -370, -170, 520).Leaves(.7f), Lies("🗝️", -110, -190, 480).Moves(-170, -170, .1f, .5f).Leaves(.7f), Lies("open chest", -370, -140, 560).Appears(.7f), OldLunch(-370, 110, 330).Appears(.7f)),
            InTheSand("X", 360, 400),
            InTheSand("treasure", 770, 400))),
        new("", "feet", View(Place.Beach, 1.6f, 260,
            Friend("pip", -740, Pose.Think, 1, -400).FacingRight(),
            InTheSand("key", -430, 280),
            InTheSand("feet", 110, 760, Lies(Footprints, 110, -270, 760), OldLunch(450, -90, 400).Comes(.1f).Bobs(30, 60, .4f, .3f).Bobs(30, 60, 1.1f, .3f)),
            InTheSand("hole", 790, 340))),
        new("", "treasure", View(Place.Beach, Mood.Evening, 1.4f, -260,
            Friend("fox", -740, Pose.Clap, 1.1f, -400).FacingRight(),
            InTheSand("map", -260, 460),
            InTheSand("treasure", 260, 600, Lies(Treasure, 260, -140, 600).Moves(260, 140, .1f, .5f), OldLunch(260, -200, 380).Comes(.1f), Lies("✨", 560, 300, 230).Comes(.5f)),
            InTheSand("box", 700, 400))),
        new("", "hole", View(Place.Beach, Mood.Evening, 1.6f, 100,
            Friend("pip", -740, Pose.Mouth, 1, -400).FacingRight(),
            InTheSand("coins", -280, 380),
            InTheSand("hole", 240, 720, Lies(Hole, 240, -270, 720), Friend("fox", 210, Pose.Wave, 1.1f, -370).InAHole(140).Comes(.1f).Feels(Feeling.Surprised)),
            InTheSand("key", 800, 340))),
        new("", "coins", View(Place.Beach, Mood.Evening, 1.4f, 260,
            Friend("🦀", -680, Pose.Wave, 1.1f, -400),
            InTheSand("box", -230, 440),
            InTheSand("X", 240, 400),
            InTheSand("coins", 700, 520, Lies(Coin, 700, -170, 520).Moves(640, 130, .1f, .5f).Turns(720, .1f, 1.2f), OldLunch(700, -210, 330).Comes(.3f)))),
        new("", "map", View(Place.Beach, Mood.Night, 1.5f, -100,
            Friend("fox", -740, Pose.Think, 1.1f, -400).FacingRight(),
            InTheSand("treasure", -250, 400),
            InTheSand("map", 270, 760, Lies(Map, 290, -60, 720), OldLunch(20, -20, 170).Moves(530, -60, .3f, 1.8f)),
            InTheSand("hole", 800, 340))),
    ];
}
