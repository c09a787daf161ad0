
namespace Kestova.Camps;

/// <summary>An old map, a cross, and Grandpa's lost lunch.</summary>
public sealed class C3_L23 : Lesson
{
    public override (string Title, string Emoji) Cover => ("X marks the spot", "❌");

    public override Place[] Places => [Place.Island, Place.Beach, Place.Classroom, Place.Forest, Place.Island, Place.Cave, Place.Beach, Place.Island];

    public override string[] Hosts => ["pip", "fox", "fox", "zarir", "pip", "robot", "fox", "pip"];

    static readonly Word[] words =
    [
        new("treasure", "💎", "I can see a treasure!", "It's beautiful, and it's in the box. What is it?"),
        new("coin", "🪙", "This coin is old.", "It's small and round, and it's money. What is it?"),
        new("hole", "🕳️", "I can dig a hole.", "Careful! It's deep and dark. What is it?"),
        new("map", "🗺️", "The map shows the way.", "It shows the way. What is it?"),
    ];

    // Sand, with a cross or a hole in it.
    static Node Spot(float x, Sprite? on = null) => Group("spot", x, -300, 480, 190, Pill("sand", 0, 0, 480, 150, "#E3BE78"), on is null ? null : Pic(on, 0, 10, 170));

    public Node V1() => Story(
        ([("pip", "Look, Fox! An old map!"), ("fox", "I can see an X! There is a treasure!")],
            Page(Place.Room, Friend("pip", -760, Pose.Cheer, .8f), TreasureMap(60, 110, (-450, 60, "🏠"), (-120, -90, "🪨"), (190, 120, "bridge"), (450, -60, "🌴")), Friend("fox", 800, Pose.Point, .8f))),
        ([("pip", "Follow me! Here is the big stone."), ("fox", "Wait! You are too fast!")],
            Page(Place.Island, Figure("🪨", 420, -190, 380), Friend("pip", -1250, holds: "🗺️").Walks(60, .1f), Friend("fox", -1500).Walks(-480, .6f), Figure("👣", -710, -310, 130).Comes(2.6f))),
        ([("fox", "Now we go over the bridge. One, two, three …"), ("pip", "Careful! The crocodile is hungry!")],
            Page(Place.River, Flat("bridge", 0, -150, 1960, 50, "#A9704A", 20), Friend("pip", -1100, holds: "🗺️", y: -125).Moves(260, -125, .1f, 4.5f), Friend("fox", -1500, y: -125).Moves(-240, -125, .1f, 4.5f), Figure("🐊", 520, -245, 290).Moves(120, -245, 1, 4))),
        ([("pip", "Here is the X! We can dig here."), ("fox", "I dig, and I dig, and I dig!")],
            Page(Place.Island, Spot(40, "❌"), Friend("pip", -560, Pose.Point).Does(Pose.Cheer, 3), Friend("fox", 460, holds: "⛏️"), Big("💨", 120, -120, 200).Comes(3).Leaves(4), Big("💨", -80, -100, 200).Comes(4))),
        ([("fox", "A box! What is in it? Coins?"), ("pip", "Open it, Fox!")],
            Page(Place.Island, Spot(40, "🕳️"), Figure("chest", 40, -320, 330).Moves(40, -100, .3f, 1), Friend("pip", -560, Pose.Cheer), Friend("fox", 600, Pose.Point), Big("✨", 40, 200, 250).Comes(1.4f))),
        ([("pip", "Oh! A sandwich! It's green!"), ("grandpa", "My lunch! There it is! I lost it when I was a boy!")],
            Page(Place.Island, Spot(40), Figure("open chest", 40, -150, 380), Figure("🥪", 40, 90, 200), Figure("🪰", 170, 200, 80), Friend("pip", -620, Pose.Nose), Friend("fox", 430, Pose.Think, .95f), Friend("grandpa", 1300, Pose.Cheer, .95f).Walks(800, 2.2f))));

    public Node V2()
    {
        (string Name, Sprite Picture, string Told, string Asked)[] things =
        [
            ("map", "🗺️", "This is our map. It shows the way.", "It shows the way. What is it?"), ("feet", "👣", "Look at the sand! Follow the feet.", "Somebody was here! What can we follow?"), ("X", "❌", "The X is red.", "Dig here! What marks the spot?"), ("hole", "🕳️", "We dig, and there is a big hole.", "It's deep and dark. What is it?"),
            ("box", "chest", "In the hole there is a box.", "It's closed! Where is the box?"), ("key", "🗝️", "The old key can open it.", "What can open the box?"), ("coins", "🪙", "There are coins in it!", "It's round, and it's money. What is it?"), ("treasure", "💎", "And a treasure! It's blue and beautiful.", "It's blue and beautiful. What is it?"),
        ];
        int[] asked = [2, 5, 1, 7, 3, 6, 0];
        var part = new C3_L23_V2 { intersectionNo = things.Length, _rightClickAudioClip = Spoken("Yes! Well done!") };
        part.problems = [.. things.Select(t => Ask(t.Told)), .. asked.Select(i => Ask(things[i].Asked, $"{i}"))];
        part.introPanel = new Node("told") { With = { things.Chunk(4).Select(sheet => Group("sheet", 195, 90, 1400, 700, 
            sheet.Select((t, i) => Panel(t.Name, (i % 2 * 2 - 1) * 330, i < 2 ? 170 : -170, 320, 300, "#F6DDA6", RightMark(320, 300), Pic(t.Picture, 0, 0, 240))))) } }.Fill();
        part.itemsList = [.. things.Select((t, i) => Panel(t.Name, -310 + i % 4 * 335, i < 4 ? 250 : -80, 300, 295, "#F6DDA6", RightMark(300, 295), Pic(t.Picture, 0, 0, 225)).Calls(part.ClickItem, i))];
        part.quizPanel = Later(new Node("asked") { With = { part.itemsList } }.Fill());
        return On(Place.Beach, Scene(part, part.introPanel, part.quizPanel, Host(holds: "⛏️"), part.wrongSign = WrongSign(180)));
    }

    public Node V3() => Tracing(
        ("x", new("fox", "🦊", "Fox has an x at the end. Fox!", "")), ("x", new("box", "📦", "Box has an x at the end. Box!", "")), ("X", new("six", "6️⃣", "Six has an x at the end. Six!", "")));

    public Node V4() => Dialogue(
        ("zarir", "Follow me, Snail! I want to find a treasure!", "💎"), ("snail", "Wait for me! You are too fast!", "🐌"),
        ("zarir", "No coin here, no coin there … nothing!", "❌"), ("snail", "Oh! What is this under my foot?", "❓"),
        ("zarir", "It's a coin! Where did you find it?", "🪙"), ("snail", "On your way, Zarir. You were too fast!", "💨"),
        ("zarir", "Ha, ha! Now I follow you!", "👣"));

    public Node V5()
    {
        (string[] Lines, Sprite Right, Sprite Wrong, IPiece[] Seen)[] scenes =
        [
            (["The map says: Go to the big stone.", "Where do we go?"], "🪨", "🌴", [Figure("🗺️", 170, 200, 330)]),
            (["We want to dig a hole.", "What do we need?"], "⛏️", "fork", [Spot(170, "❌").At(170, 130)]),
            (["Here is a river, but there is no bridge.", "What can we take?"], "🛶", "🚲", [Figure("river", 170, 190, 350), Figure("🐟", 180, 210, 110)]),
            (["It's dark in the cave.", "What do we need?"], "🔦", "🕶️", [Pill("cave", 170, 190, 420, 360, "#1E2333", Pic("👀", 0, 20, 170))]),
            (["The box is closed.", "What can open it?"], "🗝️", "🪶", [Figure("chest", 170, 190, 380)]),
            (["Hurray! We have the treasure.", "And now I'm hungry! What can I eat?"], "🥪", "💎", [Figure("open chest", 170, 180, 380), Figure("🪙", 100, 260, 100), Figure("💎", 220, 270, 110)]),
        ];
        var part = new C3_L23_V5 { clipYes = Spoken("Yes! Follow me!"), clipNo = Spoken("Hmm, no. Think again."), wrongSign = WrongSign(200) };
        // The right one isn't always on the same side.
        part.problems = [.. scenes.Select((s, i) => Ask(string.Join(' ', s.Lines), $"{i / 2 % 2}"))];
        part.phrases = [.. scenes.Select((s, i) => Paced(i, s.Lines))];
        Node Answer(Sprite picture, int index) => Panel(picture.Name, -60 + index * 460, -170, 330, 300, Color.White, RightMark(330, 300), Pic(picture, 0, 0, 230)).Calls(part.ClickBtn, index);
        part.itemsList = [.. scenes.Select((s, i) => Later(Group("scene", 0, 0, World.Width, World.Height, Group("seen", 0, 0, World.Width, World.Height, s.Seen),
            Group("answers", 0, 0, World.Width, World.Height, Answer(i / 2 % 2 == 0 ? s.Right : s.Wrong, 0), Answer(i / 2 % 2 == 0 ? s.Wrong : s.Right, 1)))))];
        part.itemsList[0].Show();
        return On(Place.Island, Scene(part, [Host(Pose.Think), Friend("fox", 780, Pose.Hold, .9f, holds: "🗺️"), .. part.itemsList, part.wrongSign]));
    }

    public Node V6() => TapAndSee([.. words, new("stone", "🪨", "", "It's big and grey, and very heavy. What is it?"), new("island", "🏝️", "", "There is water all around it. What is it?")], Then.FallsIn);

    // Fox walks over the map, from place to place.
    public Node V7()
    {
        (string Line, float X, float Y, Sprite Picture)[] way =
        [
            ("Let's follow the map! Begin at the little house.", -560, 150, "🏠"), ("Walk to the big stone.", -330, -130, "🪨"), ("Now go over the bridge.", -90, 130, "bridge"), ("Say hello to the sleepy crocodile. Sh!", 150, -130, "🐊"),
            ("Walk to the two trees.", 350, 150, "🌴"), ("The X marks the spot! Dig here!", 560, -90, "❌"),
        ];
        var part = new C3_L23_V7 { clipRight = Spoken("Yes, that's the way!"), problems = [.. way.Select(w => Ask(w.Line))] };
        var map = TreasureMap(0, 90, [.. way.Select(w => (w.X, w.Y, w.Picture))]);
        map["cross"].Hide();
        map["🌴"].Add(Pic("🌴", 85, -12, 125));
        part.itemsList = [.. way.Select((w, i) =>
        {
            var place = map[w.Picture.Name];
            place.Add(new Shape { Color = Color.Clear });
            place.Add(RightMark(150, 150));
            place.Add(WrongSign(100));
            return place.Calls(part.ClickItem, i);
        })];
        part.walker = map.Add(Pic("🦊", -660, -230, 130));
        return On(Place.Beach, Scene(part, map, Friend("pip", -830, Pose.Point, .62f), Friend("grandpa", 840, Pose.Wave, .58f)));
    }

    public Node V8() => Closing(FindSeveral(new C3_L03_V8(), [("coin", "🪙"), ("hole", "🕳️"), ("X", "❌"), ("feet", "👣"), ("treasure", "💎"), ("map", "🗺️")],
        ("It shows the way. What is it?", "map"), ("It's red, and it marks the spot.", "X"), ("I can dig it. It's deep and dark.", "hole"), ("It's round, and it's money.", "coin"), ("It's blue and beautiful. Everybody wants to find it!", "treasure"),
        ("Follow them in the sand! What are they?", "feet"), ("Don't fall in! What is it?", "hole"), ("Where is the map?", "map"), ("It's the last letter in fox. Find it!", "X"), ("You can buy ice cream with it. What is it?", "coin")));
}
