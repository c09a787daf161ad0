namespace Kestova.Camps;

/// <summary>The wind takes the king's hat, over the roof, over the bridge, into the river.</summary>
public sealed class C2_L22 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The hat and the wind", "🌬️");

    public override Place[] Places => [Place.Hills, Place.Castle, Place.Park, Place.River, Place.Meadow, Place.River, Place.Library, Place.River];

    public override string[] Hosts => ["pip", "fox", "bear", "mouse", "panda", "mouse", "owl", "mouse"];

    static readonly Word[] words =
    [
        new("blow", "🌬️", "Blow, wind, blow!", "What does the wind do?"),
        new("up", "⬆️", "The hat flies up.", "Which way does a balloon fly?"),
        new("down", "⬇️", "The rain comes down.", "Which way does rain fall?"),
        new("river", "🏞️", "Fish swim in the river.", "Where do fish swim?"),
        new("bridge", "🌉", "I walk over the bridge.", "It's long, and it goes over the river. What is it?"),
        new("boat", "⛵", "Mouse has a boat.", "What does Mouse have?"),
    ];

    // The word stands in a corner of its page.
    static Node Sign(string word) => Panel("word", -640, 285, 430, 170, Color.White, new Springy(), Text(word, 104, 0, 0, 400, weight: 800));

    public Node V1() => Story(
        ("Blow, wind, blow!", Page(Place.Hills, [Sign("blow"), Friend("fox", 60, Pose.Head).Walks(-210, .6f), Pic("🌬️", 620, 130, 430).Moves(560, 130, .3f, .5f).Moves(640, 130, .9f, .5f).Sounds("fx:whoosh", .3f), .. Enumerable.Range(0, 5).Select(i => Pic("🍃", 330, 200 - i * 90, 110).Moves(-1200, 320 - i * 150, .4f + i * .3f, 1.8f).Turns(400, .4f + i * .3f, 1.8f))])),
        ("Up, up, up! The balloon flies up.", Page(Place.Hills, Sign("up"), Group("flight", 160, -30, 500, 900, Friend("pip", 0, Pose.Cheer, 1, -330), Pic("🎈", 130, 260, 260)).Moves(160, 230, 1, 2.6f), Big("⬆️", 660, 60, 250))),
        ("Down, down, down. Hello, Fox!", Page(Place.Hills, Sign("down"), Group("flight", 160, 230, 500, 900, Friend("pip", 0, Pose.Wave, 1, -330), Pic("🎈", 130, 260, 260)).Moves(160, -30, .3f, 2.4f), Friend("fox", -270, Pose.Wave), Big("⬇️", 660, 60, 250))),
        ("This is a river. Fish swim in the river.", Page(Place.River, Sign("river"), Figure("🐟", -900, -240, 190).Moves(500, -240, .3f, 5), Figure("🐠", -1200, -310, 150).Moves(180, -310, .3f, 5), Friend("pip", 640, Pose.Point))),
        ("This is a bridge. Fox walks over the bridge.", Page(Place.River, Sign("bridge"), Bridge(160, 1080), Friend("fox", -900, size: .85f).Moves(-350, Ground, 0, 1.2f).Moves(-110, -117, 1.2f, .8f).Moves(160, -45, 2, .8f).Moves(430, -117, 2.8f, .8f).Moves(690, Ground, 3.6f, .8f).Does(Pose.Wave, 4.6f))),
        ("And I have a little boat!", Page(Place.Sea, Sign("boat"), Group("boat", 330, 50, 560, 560, Pic("⛵", 0, -20, 560), Friend("mouse", -110, Pose.Sit, .8f, -215)).Moves(-60, 50, .2f, 4))));

    /// <summary>A wooden arch from bank to bank.</summary>
    static Node Bridge(float x, float width)
    {
        var height = width * .36f;
        return Group("bridge", x, Ground + height / 2 - 20, width, height,
            new Form("M4 96 Q139 -64 274 96 H238 Q139 -8 40 96 Z", "#D9985B") { Bottom = "#A9704A" },
            new Form("M12 66 Q139 -92 266 66", "#C98E5C") { Open = true, Edge = 6 },
            new Form("M62 52 V26 M100 30 V4 M139 22 V-4 M178 30 V4 M216 52 V26", "#C98E5C") { Open = true, Edge = 6 });
    }

    // First the hat flies; then it has arrived somewhere.
    static Node Flight(float x, float y, float size, bool falls, Node arrived) => Group("flight", 0, 0, World.Width, World.Height,
        new C2_L22_V2_animation01(),
        Pic("🎩", x, y, size, new AnimateSpriteList { anim_interval = FlyingHat.Pace, charSprites = [.. falls ? FlyingHat.Film.Reverse() : FlyingHat.Film] }),
        Later(arrived));

    public Node V2() => Story(
        ([("🤴🏻", "Good morning! Do you like my new hat?"), ("fox", "Yes, I do! It's a nice black hat.")],
            Page(Place.Castle, Friend("fox", -1150).Walks(-430).Does(Pose.Cheer, 3), Friend("🤴🏻", 240, holds: "🎩"))),
        ([("fox", "Oh no! The wind blows, blows, blows!"), ("🤴🏻", "Stop! It's my hat!")],
            Page(Place.Castle, Friend("fox", -430, Pose.Head), Friend("🤴🏻", -30, Pose.Point), Flight(420, 130, 700, false, Pic("🎩", 600, 390, 150)), Pic("🌬️", -770, 190, 290))),
        ([("fox", "The hat flies up, up, up! It's on the roof!")],
            Page(Place.Meadow, Pic("🏠", 420, -30, 640), Friend("fox", -740, Pose.Point), Friend("🤴🏻", -260, Pose.Cheer), Flight(120, 200, 620, false, Pic("🎩", 430, 330, 190)))),
        ([("🐦", "Thank you! It's my new house."), ("🤴🏻", "No, little bird! It's my hat!")],
            Page(Place.Meadow, Pic("🏠", 420, -30, 640), Pic("🎩", 430, 330, 190), Pic("🐦", 900, 600, 130).Moves(430, 450, .2f, 1.2f), Friend("🤴🏻", -260, Pose.Wave), Friend("fox", -740, Pose.Think))),
        ([("fox", "Blow, blow, blow! Now it flies over the bridge!")],
            Page(Place.River, Bridge(330, 860), Friend("fox", -740, Pose.Point), Friend("🤴🏻", -300, Pose.Think), Flight(-60, 190, 560, false, Pic("🎩", 800, 380, 140)))),
        ([("fox", "Down, down, down … Splash! It's in the river!")],
            Page(Place.River, Friend("fox", -740, Pose.Point), Friend("🤴🏻", -380, Pose.Head), Flight(330, 20, 700, true, Group("splash", 120, -230, 360, 360, Pic("🎩", 0, 0, 230), Pic("💦", -130, 60, 150), Pic("💦", 140, 50, 150))))))
        .Speaks("🤴🏻", with: "dad").Speaks("🐦", with: "mouse");

    public Node V3() => TellAndAsk(words);

    public Node V4()
    {
        var part = new C2_L22_V4();
        Node Screen(Place place, params IEnumerable<IPiece?> with) => Named("screen", Page(place, with));
        Node Boat(float x) => Group("boat", x, -175, 420, 420, Friend("mouse", 0, Pose.Cheer, .7f, -40), Turned(Pic("🎩", 0, -40, 270)));
        static Node Turned(Node hat)
        {
            hat.Angle = 180;
            return hat;
        }

        Tell(part,
            ("🤴🏻", "Hello, cow! Do you have my hat?"), ("🐮", "Moo! No, I don't. I have a bell."), ("🤴🏻", "Hello, Rabbit! Do you have my hat?"), ("rabbit", "No, I don't. I have a cap."),
            ("mouse", "Here is the river. But where is a boat?"), ("mouse", "Oh! What is this? It's black, and it swims!"), ("mouse", "It's a boat! My own little boat!"),
            ("🤴🏻", "Stop, Mouse! It's my hat!"), ("mouse", "Do you need it? I need a boat."), ("🤴🏻", "It's a very nice boat, Mouse. It's for you!"), ("mouse", "Thank you! And I have a fish for you!"));
        var scene = Scene(part,
            Group("chapter", 0, 0, World.Width, World.Height,
                Screen(Place.Farm, Friend("🤴🏻", -1200, Pose.Wave).Walks(-420), Friend("🐮", 420, Pose.Think)),
                Screen(Place.Farm, Friend("🤴🏻", -420, Pose.Think), Friend("🐮", 420, holds: "🔔")),
                Screen(Place.Garden, Friend("🤴🏻", -1200, Pose.Wave).Walks(-420), Friend("rabbit", 420, Pose.Think)),
                Screen(Place.Garden, Friend("🤴🏻", -420, Pose.Think), Friend("rabbit", 420, Pose.Cheer, wears: "🧢"))),
            Group("chapter", 0, 0, World.Width, World.Height,
                Screen(Place.River, Friend("mouse", -1100, size: 1.2f).Walks(-360).Does(Pose.Think, 2)),
                Screen(Place.River, Friend("mouse", -360, Pose.Point, 1.2f), Turned(Pic("🎩", 1150, -215, 270)).Moves(200, -215, .3f, 3)),
                Screen(Place.River, Boat(-200).Moves(420, -175, .8f, 3))),
            Group("chapter", 0, 0, World.Width, World.Height,
                Screen(Place.River, Friend("🤴🏻", -1200, Pose.Wave).Walks(-560), Boat(330)),
                Screen(Place.River, Friend("🤴🏻", -560, Pose.Think), Boat(330)),
                Screen(Place.River, Friend("🤴🏻", -560, Pose.Cheer), Boat(330), Big("💛", -80, 240, 230)),
                Screen(Place.River, new Confetti(), Friend("🤴🏻", -560, Pose.Cheer).Gets("🐟", 2), Boat(330), Pic("🐟", 330, 60, 170).Moves(-560, -90, .8f, 1.2f).Leaves(2))));
        // Until it begins, only the first picture is there.
        foreach (var later in scene.Children.Skip(1).Concat(scene[0].Children.Skip(1))) later.Hide();
        return scene.Speaks("🤴🏻", with: "dad").Speaks("🐮", with: "bear");
    }

    public Node V5() => Catch(
    [
        new("hat", "🎩", "", "The wind blows! Catch the king's hat!"), new("scarf", "🧣", "", "Catch the scarf!"), new("umbrella", "☂️", "", "Oh no, the umbrella! Catch it!"), new("balloon", "🎈", "", "Catch the balloon!"),
        new("leaf", "🍁", "", "Now catch the red leaf!"),
    ]);

    public Node V6() => Dialogue(
        ("🐸", "Hello, Mouse! Is this your boat?", "⛵"),
        ("mouse", "Yes, it is. It's a hat, too!", "🎩"),
        ("🐸", "Do you like the river?", "🏞️"),
        ("mouse", "Yes, I do. I go up and down the river.", "↕️"),
        ("🐸", "And what do you do in the rain?", "🌧️"),
        ("mouse", "Then I put on my boat!", "😂"))
        .Speaks("🐸", with: "jun");

    public Node V7() => TapAndSee([.. words.Select(w => w with { Question = $"Read! Where is the word {Marked(w.Text)}?" })], Then.FliesHome);

    public Node V8() => ClosingCards(
        [("wind", "🌬️"), ("up", "⬆️"), ("down", "⬇️"), ("river", "🏞️"), ("bridge", "🌉"), ("boat", "⛵"), ("hat", "🎩"), ("king", "🤴🏻"), ("mouse", "🐭"), ("house", "🏠")],
        ("Who says: Do you have my hat?", "king"), ("Blow, blow, blow! What is it?", "wind"), ("The hat flies up. Tap up!", "up"), ("First the hat is on the roof. Tap the house.", "house"), ("Then it flies over the bridge. Find it.", "bridge"),
        ("Now it comes down. Tap down!", "down"), ("Splash! Where is the hat now?", "river"), ("Who needs a boat?", "mouse"), ("Mouse has a boat. It's black! What is it?", "hat"), ("Find a boat with a white sail.", "boat"));
}
