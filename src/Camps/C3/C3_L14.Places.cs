/*
 * Builds the games in which friends hide in, on, under or behind things and are found by a tap.
 * Hides and UnderTheBed make a spot with two looks, one at rest and one when found, and V2, V5 and
 * V8 put such spots into a scene. V2 tells where everybody is and then asks, V5 offers three
 * places for one spoken line, V6 sets out a room by night, V7 asks for two friends at a time, and
 * V8 closes with a quiz. Answers are matched by the name of a spot, or in V5 by its position, so
 * names and order must agree with the questions.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Gardens and rooms in which everybody hides where it is said.
public sealed partial class C3_L14
{
    /// <summary>Somebody is "behind", "in", "under" or "on" a thing, comes out when found, and hides again afterwards.</summary>
    static Node Hides(string name, string how, Sprite thing, float x, float y, float size, string? who = null, float aside = 0)
    {
        // Without a who, the name of the spot is also the name of the picture, as for "bear". The
        // frog gives both, because its answer is a word and its picture an emoji.
        who ??= name;
        // Where the feet are, and how tall somebody is beside the thing.
        var (dx, feet, tall) = how switch
        {
            "behind" => (.34f, -.44f, .72f),
            "in" => (0f, .02f, .8f),
            "under" => (0f, -.5f, .52f),
            // A tent is flat, and a chair has a back.
            _ => (0f, thing.Name switch { "⛺" => .12f, "🪑" => 0, _ => .3f }, .6f),
        };
        // The offsets are shares of the size, so a spot can be scaled without new numbers. For the
        // bear, .34 - .06 is .28, and with a size of 540 he stands 151 right of the tree's middle.
        // A word the switch does not know is placed as "on".
        dx += aside;
        // The height follows the thing as well: behind a tree of 540, .72 * 540 / 520 gives the
        // bear a scale of about .75, and his feet are at 110 - .44 * 540, about -128. A new node
        // is made at each call, since the two looks of a spot need one each.
        Node Who(Pose pose) => Friend(who, x + dx * size, pose, tall * size / 520, y + feet * size).Floating();
        // From behind, the way out is another .3 of the size to the right: the bear goes from -579
        // to -417. From within, it is .2 upwards. Under or on a thing there is nothing to step out
        // of, so the friend grows by a quarter instead.
        Node Out() => how switch
        {
            "behind" => Who(Pose.Wave).Moves(x + (dx + .3f) * size, y + feet * size, 0, .4f),
            "in" => Who(Pose.Cheer).Moves(x + dx * size, y + (feet + .2f) * size, 0, .3f),
            _ => Who(Pose.Wave).Grows(1.25f, 0, .3f),
        };
        Node What() => Pic(thing, x, y, size);
        // Drawing order does the hiding. In or behind a thing, the thing is drawn last and covers
        // the friend; under or on it, the friend is drawn last. Both looks must follow the same
        // order, or the friend would jump to the front when tapped.
        var isCovered = how is "behind" or "in";
        // The box is moved by half the offset, so it takes in the thing and the friend beside it.
        // For "in" and "on" it is taller and sits higher, because the friend looks out at the top.
        return Playing(name,
            x + dx * size / 2, y + (how is "in" or "on" ? .2f * size : 0), size * 1.05f, size * (how is "in" or "on" ? 1.3f : 1.05f),
            isCovered ? AsOne(Who(Pose.Stand), What()) : AsOne(What(), Who(Pose.Sit)),
            isCovered ? [Out(), What()] : [What(), Out()]);
    }

    public Node V2()
    {
        const string now = "Now you! Find them all. Tap the right place.";
        string[] opening = ["Let's play hide and seek!", "Everybody has a place. Look!"];
        (Node Spot, string Line)[] places =
        [
            (Hides("bear", "behind", "🌳", -730, 110, 540, aside: -.06f), "Bear is behind the tree."),
            (Hides("mouse", "in", "👢", -640, -225, 280, aside: -.13f), "Mouse is in the boot."),
            (Hides("rabbit", "behind", "🪨", 455, 20, 280), "Rabbit is behind the stone."),
            (Hides("panda", "under", "⛱️", -140, 100, 420), "Panda is under the umbrella."),
            (Hides("owl", "on", "⛺", 200, 40, 360), "Owl is on the tent."),
            (Hides("frog", "under", "🪑", -400, -235, 270, "🐸"), "Frog is under the chair."),
            (Hides("cat", "in", "🧺", -130, -250, 260, "🐈"), "The cat is in the basket."),
            (Hides("snail", "under", "🍄", 140, -225, 280, "🐌"), "Snail is under the mushroom."),
            (Hides("duck", "in", "🪣", 400, -265, 220, "🦆"), "The duck is in the bucket."),
        ];
        // The sixth question is about the one who isn't there yet.
        string[] asked = ["panda", "mouse", "rabbit", "cat", "bear", "pip", "snail"];
        // The nine intro sections are the nine places, so a place added above changes this number
        // too.
        var part = new C3_L14_V2
        {
            introSectionCount = 9,
            answerList = asked,
            initStrs = opening,
            initAudios = Spoken(opening),
            clickguide = now,
            clickAudio = Spoken(now),
            rightAudio = "fx:right",
        };
        // There are seventeen lines, and their order counts: nine places, then Pip, then seven
        // questions in the order of asked. The first question, about the umbrella, belongs to
        // "panda", the sixth, about the hat, to "pip".
        Tell(part,
        [
            .. places.Select(p => p.Line),
            "And where is Pip? Here! She is on Fox's hat!",
            "Who is under the umbrella?",
            "Who is in the boot?",
            "Who is behind the stone?",
            "Who is in the basket?",
            "Who is behind the tree?",
            "Who is on Fox's hat?",
            "Who is under the mushroom?",
        ]);
        // The height of Pip's feet, shared by both her looks and, 120 higher, by the middle of her
        // box. If Fox changes his size or place, this has to follow by hand.
        const float hat = 75;
        var pip = Later(Playing("pip",
            820, hat + 120, 260, 260,
            Friend("pip", 820, Pose.Sit, .55f, hat).Floating(),
            Friend("pip", 820, Pose.Cheer, .55f, hat).Floating()));
        // Pip is put after the nine places, tenth like her line, and gets the same callback as the
        // others. She is hidden until she is shown, so she can't give herself away during the
        // intro.
        return On(Place.Meadow, Scene(part,
        [
            .. places.Select(p => p.Spot).Append(pip).Select(spot => spot.Nearer(1.9f).Calls(part.buttonCallBack)),
            Friend("fox", 820, Pose.Eyes, .86f, -400, wears: "🎩"),
            Near("wildflowers", -860, -420, 460).Mirrored(),
        ]));
    }

    // He stands up, and the bed with him.
    static Node UnderTheBed(string name, float x, float y, float size, bool isSeen)
    {
        // Made afresh at each call, because the bed is in both looks.
        Node Bed() => Near("wooden bed", x, y, size);
        // With isSeen the panda lies there from the start, drawn before the bed; without it just
        // the bed shows, and the player must go by the words. When found he is larger, size / 760
        // instead of size / 1000, and the bed rises by .66 of its size: a bed of 740 at -190 ends
        // at about 298.
        return Playing(name, x, y - size * .1f, size * .9f, size * .6f,
            isSeen ? AsOne(Friend("panda", x, Pose.Lie, size / 1000, y - size * .39f).Floating(), Bed()) : Bed(),
            Friend("panda", x, Pose.Cheer, size / 760, y - size * .28f), Bed().Moves(x, y + size * .66f, 0, .4f).Wobbles(5, .5f));
    }

    // Three places, and somebody is in one of them.
    public Node V5()
    {
        const string opening = "Everybody is hiding again! Listen, and look in the right place.";
        var part = new C3_L14_V5
        {
            introtxt = opening,
            introClip = Spoken(opening),
            clipYes = Spoken("Here I am! You are good at this!"),
            clipNo = Spoken("No, nobody is here."),
            wrongSign = WrongSign(200),
        };
        // Nobody is there.
        Node Empty(Sprite thing, float x, float y, float size) => Playing(thing.Name, thing, x, y, size, what => what.Wobbles(6, 0));
        (Backdrop Place, string Line, int Right, Node[] Places)[] scenes =
        [
            (new(Place.Bedroom), "Where is Panda? – He is under the bed.", 1,
            [
                Empty("📦", -560, -220, 400),
                UnderTheBed("bed", 60, -190, 740, isSeen: false),
                Empty("🪑", 700, -170, 480),
            ]),
            (new(Place.Forest), "Where is Rabbit? – She is behind the stone.", 0,
            [
                Playing("stone", -430, -170, 500, 440,
                    Pic("🪨", -430, -190, 540),
                    Friend("rabbit", -430, Pose.Cheer, 1.1f, -330).Moves(-430, -130, 0, .3f).Floating(), Pic("🪨", -430, -190, 540)),
                Empty("⛺", 200, 0, 560),
                Empty("🍄", 700, -210, 420),
            ]),
            (new(Place.LivingRoom, Mood.Evening), "Where is Mouse? – She is in the boot.", 2,
            [
                Empty("🧺", -560, -200, 440),
                Empty("🧸", -30, -210, 420),
                Playing("boot", 560, -110, 520, 560,
                    Pic("👢", 560, -110, 620),
                    Friend("mouse", 480, Pose.Cheer, .95f, -100).Moves(480, 60, 0, .3f).Floating(), Pic("👢", 560, -110, 620)),
            ]),
            (new(Place.Beach, Mood.Evening), "Where is Zarir? – He is under the umbrella.", 0,
            [
                Playing("umbrella", -330, -30, 640, 640,
                    Pic("⛱️", -330, -30, 720),
                    Pic("⛱️", -330, -30, 720), Friend("zarir", -250, Pose.SitOnTheGround, .95f, -330, wears: "👒").Comes(0)),
                Empty("⛵", 330, 0, 400),
                Empty("🪣", 700, -260, 320),
            ]),
            (new(Place.Garden, Mood.Evening), "Where is Bear? – He is behind the tree.", 1,
            [
                Empty("🌻", -600, -90, 560),
                Playing("tree", 60, -60, 560, 640,
                    Pic("🌳", 60, -40, 700),
                    Friend("bear", 60, Pose.Cheer, 1.3f, -400).Comes(0), Pic("🌳", 60, -40, 700).Grows(.42f, 0, .4f).Moves(60, -260, 0, .4f)),
                Empty("🧺", 680, -210, 400),
            ]),
            (new(Place.CampSite, Mood.Night), "Where is Pip? – She is in the tent.", 2,
            [
                Empty("🪵", -560, -250, 400),
                Empty("🪣", -130, -250, 320),
                Playing("tent", 470, -60, 700, 560,
                    Pic("⛺", 470, -60, 860),
                    Pic("⛺", 470, -60, 860), Friend("pip", 330, Pose.Wave, .95f, -340).Comes(0)),
            ]),
        ];
        // The answer is the position of the right place, written as text. In the bedroom Right is
        // 1, which is the bed between the box and the chair, so changing the order of the places
        // means changing Right as well.
        part.problems = [.. scenes.Select(s => Ask(s.Line, $"{s.Right}"))];
        // The k handed to ClickBtn is the same position that the answer names. The scenes lie on
        // top of each other and start hidden; every second one has its landscape shifted the other
        // way, -200 instead of 200.
        part.itemsList = [.. scenes.Select((s, i) => Later(Group("scene",
            0, 0, World.Width, World.Height,
            Landscape(s.Place, 1.35f, i % 2 == 0 ? 200 : -200, 60),
            Group("places", 0, 0, World.Width, World.Height, s.Places.Select((place, k) => place.Calls(part.ClickBtn, k))))).Bare())];
        // The others wait for their turn, so without this the game would open on an empty scene.
        // The list must be filled by now.
        part.itemsList[0].Show();
        // The sign comes last so that it lies over whichever scene is shown.
        return Scene(part, [.. part.itemsList, part.wrongSign]);
    }

    // At night, while a cat keeps one eye open.
    public Node V6()
    {
        var room = WhereIs("mouse", "🐁", ("under the bed", "scenery/wooden bed"), ("behind the box", "📦"), ("in the basket", "🧺"), ("on the chair", "🪑"));
        room["places"].Position = default;
        // X and Y are the place and Z is the zoom, in the order in which WhereIs is given its four
        // places: the bed is first and largest.
        Vector3[] stand = [new(-560, -10, 2), new(-30, -45, 1.15f), new(330, -60, 1.1f), new(740, -20, 1.45f)];
        // Zip stops at the shorter side, so a fifth place would get no error and simply stay where
        // it was.
        foreach (var (spot, at) in room["places"].Children.Zip(stand))
        {
            (spot.Position, spot.Zoom) = (new(at.X, at.Y), at.Z);
            spot["henry"].Add(new ComesNear { Zoom = 1.7f });
        }
        // These two are looked up by the words given to WhereIs, so a change of wording there must
        // be made here too. They set the "henry" inside a spot, while the loop sets the spot
        // around it.
        room["places"]["under the bed"]["henry"].Zoom = .6f;
        room["places"]["on the chair"]["henry"].Position = new(0, 85);
        // Somebody looks for it, too.
        room.Lying(Friend("black cat", 560, Pose.Sit, .9f, -200));
        return room.In(Mood.Night).Bare();
    }

    // Everybody hides where it is said. Whoever is found comes out, waves, and hides again.
    public Node V7()
    {
        // The spot keeps its capital, since the answers say "Bear,Panda", while the picture is
        // asked for in small letters. The box is centred 240 * size above the feet: at .47 it is
        // about 155 by 226, and its middle is 113 up.
        static Node Friendly(string name, float x, float size, float toX, float y = Ground) => Playing(name,
            x, y + 240 * size, 330 * size, 480 * size,
            Friend(name.ToLowerInvariant(), x, size: size, y: y),
            Friend(name.ToLowerInvariant(), x, size: size, y: y).Walks(toX).Does(Pose.Wave, .4f));
        // The small ones come near.
        static Node Small(string name, string who, float x, float feet, float size, float toX, float toY) => Playing(name,
            x, feet + 130 * size / .5f, 190, 260 * size / .5f,
            Friend(who, x, Pose.Sit, size, feet).Floating(),
            Friend(who, x, Pose.Cheer, size, feet).Moves(toX, toY, 0, .4f).Grows(1.7f, 0, .4f).Does(Pose.Wave, .4f).Floating());

        var part = new C3_L14_V7 { isTutorial = true, rightClip = "fx:right" };
        // The first two questions name the same pairs as part.data below. A name may serve in
        // several pairs, as "Snail" does, but it must be spelt as in the spots, capital included.
        var scene = part.LooksFor(Place.Park, [Oval(330, -330, 680, 130, "#8FD0FF", "#5DB5F2")],
            [
                Friendly("Bear", -675, .47f, -845),
                Friendly("Panda", -445, .47f, -310),
                Small("Mouse", "mouse", -225, -190, .42f, -290, -150),
                Small("Snail", "🐌", -60, -165, .4f, -20, -60),
                Small("Frog", "🐸", 235, -340, .36f, 230, -120),
                Small("Duck", "🦆", 440, -340, .46f, 520, -60),
                // Only her ears look out, so the stone can be touched as well.
                Playing("Rabbit", 800, -200, 290, 320,
                    Group("hides", 0, 0, 0, 0, Friend("rabbit", 800, size: .53f), Pic("🪨", 800, -230, 280)),
                    Friend("rabbit", 800, size: .53f).Walks(660).Does(Pose.Wave, .4f), Pic("🪨", 800, -230, 280)),
                Friendly("Owl", -560, .5f, -700, 60),
            ],
            ("Bear and Panda are behind the big tree.", "Bear,Panda"),
            ("Mouse and Snail are in one little shoe.", "Mouse,Snail"),
            ("Ready? Now you find them! Two friends each time.", "Bear,Mouse"),
            ("Who is under the bridge? Find two friends!", "Frog,Duck"),
            ("Who can fly? Find them both!", "Owl,Duck"),
            ("Who has long ears, and who has a house on her back?", "Rabbit,Snail"),
            ("Tu-whoo! And who has two black ears?", "Owl,Panda"),
            ("Who is black and white, and who is very slow?", "Panda,Snail"),
            ("Find the little mouse and the big bear.", "Mouse,Bear"));
        // The tree, the shoe and the bridge are added when the scene is already built, so they are
        // drawn over the friends and hide them in part.
        Node[] hiding =
        [
            Pic("🌳", -560, 155, 860),
            Pic("👟", -140, -220, 400),
            Cut("M -355 0 L -355 -175 Q 0 -435 355 -175 L 355 0 L 268 0 Q 250 -260 0 -266 Q -250 -260 -268 0 Z", 16, "#D9BE98", "#B08E64")
                .At(345, -350),
        ];
        // They lie over the friends, so they must not take the touches meant for them.
        foreach (var place in hiding) scene.Add(place).Touchable = false;
        // First throws if no spot has that name, and it tells capitals from small letters. It
        // reads the part's list, so it can't be used before the spots are in it.
        Node Spot(string name) => part.cardTransList.First(c => c.Name == name);
        // She sits before the leaves.
        Spot("Owl").ToFront();
        // Two pairs, in the order of the first two questions; they point to the very nodes in the
        // scene, not to copies.
        part.data = [new() { firstObj = Spot("Bear"), secondObj = Spot("Panda") }, new() { firstObj = Spot("Mouse"), secondObj = Spot("Snail") }];
        return scene.In(Mood.Evening);
    }

    public Node V8()
    {
        // The quiz runs on the part of another lesson, and Closing wraps it with the growing
        // house. The answers repeat the names of the spots, and some friends are asked for twice,
        // so a spot has to work again after it was found. Panda is seen from the start here,
        // unlike in V5, because the questions no longer say where he is.
        var quiz = Closing(new C3_L03_V8().LooksFor(Place.Bedroom, [Plank(170, 70, 620, 34), Host()],
            [
                .. new[]
                {
                    Hides("owl", "on", "⏰", 0, 190, 220),
                    Hides("pip", "under", "☂️", 330, 235, 310),
                    Hides("rabbit", "behind", "scenery/door", 830, -90, 560, aside: -.62f),
                    UnderTheBed("panda", -170, -130, 620, isSeen: true),
                    Hides("mouse", "on", "🪑", 260, -215, 300),
                    Hides("zarir", "in", "open-box", 490, -270, 300),
                }.Select(spot => spot.Nearer()),
            ],
            ("Who is under the bed?", "panda"),
            ("Who is behind the door?", "rabbit"),
            ("Who is in the box?", "zarir"),
            ("Who is on the chair?", "mouse"),
            ("Who needs an umbrella in a bedroom?", "pip"),
            ("Ready or not, here I come! Find Zarir!", "zarir"),
            ("Where is Rabbit? – Behind the door.", "rabbit"),
            ("Where is Panda? Can you find him?", "panda"),
            ("Who is on the clock?", "owl"),
            ("I can see you, Mouse! Find her!", "mouse")).In(Mood.Night).Bare(), Grows.House).Ends("pip", "Here I am! Come in!");
        // Pip has hidden once more, and everybody else comes to her.
        quiz.Below<Growing>()!.Friends = ["pip", "fox", "panda", "rabbit", "bear"];
        // Reaches the pictures at whatever depth and gives them one sprite. Like the line above,
        // it counts on the growing house being in the quiz: the ! there merely quiets the
        // compiler, and without a Growing that line would throw.
        foreach (var face in quiz["growing"]["friend"].AllBelow<Picture>()) face.Sprite = "🐤";
        return quiz;
    }
}
