/*
 * Builds a scene in two halves: first eight things are told, each with a page of its own, then the
 * same things lie about on one beach and are asked for. V2 keeps all that belongs to a thing in
 * one entry of a list, and the entry's position ties its told line, its page, its tappable node
 * and its answer together. The C3_L23_V2 part receives the problems, both panels and the taps, and
 * its ShowItem decides which page is seen.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Eight things of a treasure hunt. Then they lie about at the beach, and everybody there has one of them.
public sealed partial class C3_L23
{
    /// <summary>
    /// Page is the large picture for the telling, Lying the small thing on the shared beach. In
    /// Playing the thing at rest comes first and what it does when it plays comes after, which is
    /// why the same picture is often written twice. Keep the Lying places clear of one another,
    /// since they all end up in one panel.
    /// </summary>
    public Node V2()
    {
        (string Name, string Told, Node Page, string Asked, Node Lying)[] things =
        [
            ("map", "This is our map. It shows the way.",
                AtTheBeach(1.5f, 200, Mood.Day,
                    Friend("fox", -420, Pose.Think, 1.35f, -430).FacingRight(),
                    Lies("🗺️", 300, -30, 720).Turned(-6),
                    Friend("🐁", 300, Pose.PointUp, .9f, -400)),
                "It shows the way. What is it?",
                Playing("map", -640, 130, 240, 230, Lies("🗺️", -640, 130, 240), Lies("🗺️", -640, 130, 240).Grows(1.5f, 0, .4f), Lies("🧭", -560, 80, 130).Comes(.4f))),
            ("feet", "Look at the sand! Follow the footprints.",
                AtTheBeach(1.6f, -200, Mood.Day,
                    Lies("👣", -480, -210, 420),
                    Lies("👣", -120, -250, 320),
                    Lies("👣", 140, -280, 240),
                    Friend("duck", 470, Pose.Walk, .95f, -370).FacingRight()),
                "Somebody was here! What can we follow?",
                Playing("feet", -420, -265, 240, 180, Lies("👣", -420, -260, 220),
                    Lies("👣", -420, -260, 220), Friend("duck", -620, Pose.Wave, .42f, -330).Comes(.5f))),
            ("X", "The X is red.",
                AtTheBeach(1.5f, 300, Mood.Day,
                    Oval(60, -290, 1300, 320, "#F2CF90", "#DDB06A"),
                    Lies("❌", 0, -150, 620),
                    // It is still wet.
                    Friend("🦀", 560, Pose.Hold, 1.2f, -380, "🖌️")),
                "Dig here! Which letter shows the place?",
                Playing("X", -110, -195, 200, 190, Lies("❌", -110, -195, 190), Lies("❌", -110, -195, 190).Wobbles(14, 0).Wobbles(14, .7f), Friend("🦀", 30, Pose.Cheer, .45f, -240).Comes(.2f))),
            ("hole", "We dig, and there is a big hole.",
                AtTheBeach(1.5f, 0, Mood.Day,
                    Lies("🕳️", 0, -210, 1400),
                    Friend("fox", -60, Pose.Wave, 1.4f, -300).InAHole(190),
                    Sand(700, -250, 560),
                    Lies("⛏️", 700, -90, 300)),
                "It's deep and dark. What is it?",
                Playing("hole", 170, -285, 290, 150, Lies("🕳️", 170, -285, 300), Lies("🕳️", 170, -285, 300), Friend("🐁", 170, Pose.Cheer, .8f, -290).Floating().Comes(.1f))),
            ("box", "In the hole there is a box.",
                AtTheBeach(1.4f, 0, Mood.Evening,
                    Box(0, -330, 2000, 900, 0, "#DDB06A", "#9C6B3C"),
                    Oval(0, -180, 1150, 900, "#6B4026", "#4A2A1A"),
                    Pic("soft light", 0, -130, 900).Floating(),
                    Lies("chest", 0, -170, 620),
                    Friend("pip", 690, Pose.Point, .85f, 90).Floating().Looks(-6, -10),
                    Friend("🪱", -760, Pose.Wave, .6f, -200).Floating()),
                "It's closed! Where is the box?",
                Playing("box", 470, -240, 260, 230, Lies("chest", 470, -235, 260), Lies("chest", 470, -235, 260).Trembles(.1f).Trembles(.8f), Lies("👀", 470, -160, 110).Comes(.5f))),
            ("key", "The old key can open it.",
                AtTheBeach(1.6f, -300, Mood.Evening,
                    Friend("fox", -330, Pose.Carry, 1.2f, -430).AtIt().Feels(Feeling.Effort),
                    Lies("🗝️", -330, 265, 560).Turned(-45),
                    Lies("chest", 470, -180, 520)),
                "What can open the box?",
                Playing("key", 250, 110, 230, 240, AsOne(Lies("parrot flies", 250, 190, 240), Lies("🗝️", 250, 60, 170)),
                    AsOne(Lies("parrot flies", 250, 190, 240), Lies("🗝️", 250, 60, 170)).Moves(120, 80, 0, .6f).Moves(0, 0, .8f, .7f))),
            ("coins", "There are coins in it!",
                AtTheBeach(1.6f, 0, Mood.Evening,
                [
                    Friend("pip", 0, Pose.Cheer, 1.15f, -160).Floating(),
                    Lies("open chest", 0, -230, 820),
                    .. new Vector3[] { new(-470, -310, 260), new(-250, -350, 200), new(330, -350, 230), new(560, -290, 270), new(-640, 130, 170), new(600, 200, 170), new(-330, 330, 140), new(330, 380, 140) }
                        .Select((at, i) => Lies("🪙", at.X, at.Y, at.Z).Turned(i * 67 % 50 - 25)),
                ]),
                "It's round, and it's money. What is it?",
                Playing("coins", 740, -230, 220, 220, Lies("🪙", 740, -230, 210), Lies("🪙", 740, -230, 210).Moves(740, 20, 0, .4f).Turns(720, 0, 1).Moves(740, -230, .5f, .5f))),
            ("treasure", "And a treasure! It's blue and beautiful.",
                AtTheBeach(1.7f, 200, Mood.Night,
                    Pic("soft light", 0, 30, 1500).Floating(),
                    Friend("fox", -540, Pose.Mouth, 1.25f, -440).FacingRight().Feels(Feeling.Surprised),
                    Friend("pip", 560, Pose.Clap, 1.25f, -420).Feels(Feeling.Happy).Looks(-8),
                    Lies("💎", 0, -30, 560),
                    Lies("✨", 230, 210, 190).Comes(.5f)),
                "It's blue and beautiful. What is it?",
                Playing("treasure", 560, 130, 230, 230, Lies("💎", 560, 130, 210), Lies("💎", 560, 130, 210).Turns(360, 0, .8f).Grows(1.4f, 0, .4f), Lies("✨", 670, 240, 150).Comes(.3f))),
        ];
        // Positions in things, in the order of asking: X, key, feet, treasure, hole, coins, map.
        // Reordering things changes what these numbers mean. The box, 4, is not asked for but can
        // still be tapped.
        int[] asked = [2, 5, 1, 7, 3, 6, 0];
        // intersectionNo is 8, the position in problems where telling ends and asking begins.
        var part = new C3_L23_V2 { intersectionNo = things.Length, _rightClickAudioClip = Spoken("Yes! Well done!") };
        // Told lines carry no answer and fill positions 0 to 7; the asked ones follow at 8 to 14
        // with the thing's position as text. Problem 9 comes from asked[1] = 5, so it asks for the
        // key and its answer is "5".
        part.problems = [.. things.Select(t => Ask(t.Told)), .. asked.Select(i => Ask(things[i].Asked, $"{i}"))];
        // Sheets of four must agree with PerPanel in the part. ShowItem looks up "right" in each
        // child of a sheet and activates just the one being told, so the page needs that name and
        // starts hidden. The key, thing 5, is child 1 of the second sheet.
        part.introPanel = new Node("told")
        {
            With = { things.Chunk(4).Select(sheet => Group("sheet", 0, 0, World.Width, World.Height, sheet.Select(t => Group(t.Name, 0, 0, World.Width, World.Height, Later("right", t.Page))))) },
        }.Fill();
        // Each tap hands over i, the same number that the asked problems hold as text. This has to
        // come before quizPanel, which takes these nodes in as its children.
        part.itemsList = [.. things.Select((t, i) => t.Lying.Calls(part.ClickItem, i))];
        part.quizPanel = Later(new Node("asked")
        {
            With =
            {
                Landscape(new(Place.Beach), 1.3f, 0, 80),
                Near("palm", -790, 60, 900),
                Lies("🪨", 560, -10, 330),
                part.itemsList,
            },
        }.Fill());
        // The sign is made, stored in the part and placed in the scene in one go, so that the part
        // holds the very node that is on screen.
        return On(Place.Beach, Scene(part, part.introPanel, part.quizPanel, part.wrongSign = WrongSign(180)));
    }
}
