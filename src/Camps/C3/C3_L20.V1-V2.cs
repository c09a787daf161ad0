/*
 * Builds two scenes about the sea: V1 for tracing a letter, with a pair of pictures for each of
 * three words, and V2, which tells about six things and then asks for them in a harbour. V2 keeps
 * everything in parallel lists joined by position. The told pages after the first, the things,
 * their highlights and their found pages all run ship, canoe, captain, anchor, island, octopus.
 * The part object is filled first, and the scene is then put together from the same nodes, so that
 * taps sent to ClickItem can reach them.
 */
namespace Kestova.Camps;

// What there is on the ocean, in it and below it.
public sealed partial class C3_L20
{
    public Node V1()
    {
        // Puts the pier, its plank and a swell before the caller's pieces. The C3_L20 prefix is
        // needed: without it the name would mean this local function, which would call itself
        // without end.
        static Node Ocean(Mood hour, float top, params IEnumerable<IPiece?> with) => C3_L20.Ocean(hour, top, [Pier(-760, -358, 520), Plank(-60, -312, 640, 64), Swell(-60, -400, 840), .. with]);
        static Node Tree(Node monkey) => AsOne(Landscape(Place.Garden, 1.4f, -300, 60), Pic("🌳", 650, 130, 900).Floating(), monkey);
        // Words and picture pairs are matched by position, so the first pair belongs to the otter,
        // the second to the octopus and the third to the orange.
        return Tracing(
            ("o", new("otter", "🦦", "o, o, otter!", "")),
            ("o", new("octopus", "octopus", "o, o, octopus!", "")),
            ("O", new("orange", "🍊", "o, o, orange!", ""))).In(
                // Somebody else wants to row, too.
                (Ocean(Mood.Day, 100, Friend("fox", 650, Pose.Think, .95f, -275), Pic(Canoe, 650, -200, 540).Floating(), Swell(650, -330, 640)),
                    Ocean(Mood.Day, 100, Pic(Canoe, 650, -95, 600).Floating(), Swell(650, -235, 740))),
                (Ocean(Mood.Evening, 200, Pic("🫧", 650, -30, 330), Swell(650, -190, 460)), Ocean(Mood.Evening, 200, Pic("🪨", 650, -60, 420).Floating(), Swell(650, -190, 560))),
                (Tree(Friend("🐒", 650, Pose.Sit, .75f, -400).Feels(Feeling.Hungry)), Tree(Friend("🐒", 650, Pose.Cheer, .7f, -400))));
    }

    // Each has a page of its own; then they meet in the harbour, where it gets later with every question.
    public Node V2()
    {
        // The answers count from 1, like the numbers given to ClickItem below: 4 is the anchor, 2
        // the canoe, 6 the octopus. A new order of things needs new numbers here.
        var part = new C3_L20_V2 { quizAnswersList = [4, 2, 6, 1, 5, 3], clipRight = "fx:right" };
        Node Sailor(string who, float x) => Friend(who, x, Pose.Wave, .36f, -6).Floating();
        (string Line, Node Page)[] told =
        [
            ("Here is the ocean! Look and listen.", View(Place.Beach, 1.5f, 0, 120,
                Friend("fox", -330, Pose.Listen, 1.3f, -390), Pic("🐚", -5, 120, 190), Pic("🐳", 480, 40, 520).Bobs(0, 40, .4f, .8f), Swell(480, -130, 800))),
            ("It's very big. Lots of people can go on it.", Ocean(Mood.Day, 60,
                Pic(PictureOf("ship"), 0, 60, 1050).Floating(), AsOne(new[] { "bear", "pip", "rabbit", "owl", "panda", "jun", "mouse" }.Select((who, i) => Sailor(who, -420 + i * 140))), Swell(0, -310, 1350))),
            ("It's small and long. Two friends can sit in it.", Ocean(Mood.Evening, 60,
                Friend("mouse", -230, Pose.Cheer, 1.25f, -360), Friend("pip", 230, Pose.Wave, 1, -360), Pic(PictureOf("canoe"), 0, -120, 1150).Floating(), Swell(0, -380, 1400))),
            ("He has a big hat. He is the boss of the ship.", Deck(Mood.Day, 1.5f, 0, 60,
                Friend(Captain, 260, Pose.Point, 1.15f, -390), Friend("bear", -430, Pose.Sweep, 1, -400))),
            ("It's heavy. It stops the ship.", View(Place.Beach, Mood.Evening, 1.4f, -200, 120,
                Pic(PictureOf("ship"), 520, 190, 620), Swell(520, -30, 800), Friend("bear", -260, Pose.Carry, 1.3f, -390, Anchor).Feels(Feeling.Effort))),
            ("There is water all around it, and a tree in the middle.", Ocean(Mood.Day, 60,
                Pic(PictureOf("island"), 0, 30, 1000).Floating(), Friend("🐒", 190, Pose.Wave, .7f, -260), Pic("🐠", -680, -220, 260).Bobs(0, 60, .4f, .7f), Swell(-680, -330, 420))),
            ("He has eight arms, and he can swim.", View(Place.OpenSea, 1.2f, 0, 0,
                Octopus.Swims(0, -20, 1.5f, .3f, .5f, .7f, .9f, 1.1f, 1.3f, 1.5f, 1.7f).Looking("glad"), Pic("🫧", -640, 60, 260), Pic("🐠", 690, -160, 260))),
        ];
        // Only the lines go to Tell; the pages go into the scene further down, in the same order.
        // Keeping both in one tuple stops a line from slipping to another page.
        Tell(part, [.. told.Select(page => page.Line)]);
        (string Name, float X, float Y, float Size, Node Does)[] things =
        [
            ("ship", -420, 200, 640, AsOne(new[] { "bear", "🐥", "rabbit", "panda" }.Select((who, i) => Friend(who, -180 + i * 120, Pose.Wave, .28f, -40).Floating()))),
            ("canoe", -600, -170, 500, AsOne(Friend("🐁", -90, Pose.Wave, .6f, 0).Floating(), Friend("🐁", 90, Pose.Wave, .6f, 0).Floating())),
            ("captain", 780, -115, 480, Pic("📣", -150, 30, 170)),
            ("anchor", 470, -155, 330, Friend("🐦", 40, Pose.Cheer, .45f, 90)),
            ("island", 320, 210, 480, Friend("🐒", 95, Pose.Wave, .4f, -130).Floating()),
            ("octopus", -60, -140, 440, AsOne(Pic("🫧", -190, 130, 150), Pic("🫧", 190, 170, 150))),
        ];
        // Spread into a list once, because the same nodes are placed inside the things below. This
        // must run before the scene is built, which reads itemsHighlight by index. Positions count
        // from the middle of the thing, so the ship's four sailors stand at -180, -60, 60 and 180.
        part.itemsHighlight = [.. things.Select(t => Later(Group("glad", 0, 0, t.Size, t.Size, new PopUp(), t.Does)))];
        // One page for each thing, in the order of things. On the last, eight balls lie on an arc:
        // x runs from -620 (i = 0) to 620 (i = 7), and y rises from -60 to about 369 at i = 3 and
        // 4. Balls with an odd i start .3 later.
        part.itemsFound =
        [
            // Giraffes don't fit under its roof.
            Ocean(Mood.Evening, 60, Pic(Ship, 0, 10, 1150).Floating(), AsOne(new[] { "🦓", "🦒", "🐪" }.Select((who, i) => Friend(who, -350 + i * 330, Pose.Cheer, .72f, -66).Floating())), Swell(0, -390, 1450)),
            Ocean(Mood.Day, 60, AsOne(Friend("🐘", -170, Pose.Cheer, 1.25f, -50).Floating(), Friend("mouse", 300, Pose.Head, .85f, -80).Feels(Feeling.Surprised), Pic(Canoe, 0, 0, 1250)).Turned(6).At(0, -190).Bobs(0, -30, .3f, .6f), Swell(0, -390, 1500)),
            // Everybody wants to be the boss, but his hat is too big for them.
            Deck(Mood.Evening, 1.5f, 0, 60, Friend(Captain, -560, Pose.Head, 1, -400).Feels(Feeling.Surprised), AsOne(new[] { "mouse", "fox", "panda" }.Select((who, i) => Friend(who, -90 + i * 390, Pose.Cheer, 1.1f, -400, wears: "pilot's cap")))),
            Ocean(Mood.Day, 60, AsOne(Friend("mouse", 380, Pose.Cheer, .9f, -70).Feels(Feeling.Scared), Pic(Anchor, -330, 130, 460).Floating(), Pic(Canoe, 0, 0, 1150)).At(0, -150).Turns(22, .1f, .5f), Swell(0, -400, 1500)),
            // It was a whale's back.
            Ocean(Mood.Night, 60, AsOne(Pic("🌴", 10, 260, 520), Friend("🐒", -240, Pose.Cheer, .7f, 40).Feels(Feeling.Surprised), Pic("🐳", 0, -90, 980)).Moves(-60, 0, .2f, 2), Swell(-30, -400, 1400)),
            Ocean(Mood.Evening, 60, Octopus.Swims(0, -180, 1.05f, .1f, .1f, .1f, .1f, .1f, .1f, .1f, .1f).Looking("glad"), Swell(0, -330, 1150),
                AsOne(new[] { "🔴", "🟠", "🟡", "🟢", "🔵", "🟣", "🟤", "⚪" }.Select((ball, i) => Pic(ball, 620 * -MathF.Cos(MathF.PI * i / 7), -60 + 440 * MathF.Sin(MathF.PI * i / 7), 130).Bobs(0, 60, i % 2 * .3f, .6f)))),
        ];
        // Later's result is used only to set Touchable, while the scene takes the pages from
        // itemsFound, so this counts on Later returning the same page.
        foreach (var page in part.itemsFound) Later(page).Touchable = false;
        // The found pages come last, over the harbour. The six seas are two each of day, evening
        // and night, one for each answer. Captain and anchor get no swell because they are on the
        // pier, which spans x from 260 to 1060. For the others the swell sits at a share of the
        // size: the canoe's is .25 * 500 = 125 below its middle.
        return On(Place.Sea, Scene(part, AsOne(
        [
            new PagesOfLines(),
            .. told.Select(page => Later(page.Page)),
            Later(AsOne(
                AsOne([new LaterWithTaps(), .. new[] { Mood.Day, Mood.Day, Mood.Evening, Mood.Evening, Mood.Night, Mood.Night }.Select(hour => Later(Ocean(hour, 110)))]),
                Pier(660, -290, 800),
                AsOne(things.Select((t, i) => Group(t.Name, t.X, t.Y, t.Size * .95f, t.Size * .8f,
                    new Shape { Color = Color.Clear },
                    Pic(Look(t.Name), 0, 0, t.Size).Turned(t.Name == "anchor" ? 20 : 0).Floating(),
                    t.Name is "captain" or "anchor" ? null : Swell(0, t.Size * (t.Name switch { "octopus" => -.38f, "canoe" => -.25f, "island" => -.41f, _ => -.34f }), t.Size * 1.3f),
                    part.itemsHighlight[i]).Calls(part.ClickItem, i + 1))))),
        ]), AsOne(part.itemsFound)));
    }
}
