/*
 * Builds the eight activities of a hide-and-seek lesson, one for each V method, and returns each
 * as a tree of nodes. Most methods create a part that runs the activity, give it spoken lines and
 * answers, then place pictures around it as a scene. Answers are tied to pictures by name or by
 * index, so the texts, answer lists and node names in a method must change together. Hidden, Hides
 * and Fox turn a place word or a pose into positioned pictures for several methods. The class has
 * no fields of its own, and V1 uses two pictures that a module initializer registers by name
 * beforehand.
 */
using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>Fox finds everybody but Pip, and she is very near.</summary>
public sealed class C3_L14 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Hide and seek", "🙈");

    /// <summary>
    /// Eight entries, as many as Hosts has and as there are V methods, so adding or dropping an
    /// activity touches all three.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Beach,
        Place.Garden,
        Place.Forest,
        Place.LivingRoom,
        Place.Park,
        Place.Bedroom,
        Place.Meadow,
        Place.Bedroom,
    ];

    public override string[] Hosts => ["rabbit", "fox", "fox", "fox", "pip", "mouse", "owl", "fox"];

    /// <summary>Somebody hides at a thing: "behind", "in", "under" or "on" it. It can be tapped, and has the marks of an answer.</summary>
    static Node Hidden(string name, Sprite friend, string how, Sprite thing, float x, float y, float size = 250)
    {
        // The numbers are fractions of the thing's size, measured from its centre with y growing
        // upwards: .36 up is "on", -.3 is "under". The last flag says whether the thing is painted
        // over the friend. It is true for "in" as well, so that the rim covers the lower half of
        // whoever sits inside. An unknown word falls into the last arm and is treated as "on".
        var (dx, dy, scale, isBehind) = how switch
        {
            "behind" => (.36f, .16f, .5f, true),
            // A boot is open above its heel.
            "in" => (thing.Name == "👢" ? -.13f : 0, .48f, .52f, true),
            "under" => (0, -.3f, .46f, false),
            _ => (0, .36f, .46f, false),
        };
        // For the mouse in the boot at size 245 this gives a picture 127.4 wide, 31.85 left of the
        // boot's centre and 117.6 above it. The positions are relative to the group made below,
        // unlike those in Hides.
        var (who, what) = (Pic(friend, dx * size, dy * size, size * scale), Pic(thing, 0, 0, size));
        // Children are painted in list order, so the friend comes first when the thing must cover
        // it and last when it must stay in front. The group is 1.15 times as high as it is wide,
        // which makes room for a friend who looks out over the top.
        return Group(name, x, y, size, size * 1.15f,
        [
            new Shape { Color = Color.Clear },
            RightMark(size, size * 1.15f),
            .. isBehind ? new[] { who, what } : [what, who],
            WrongSign(size * .6f),
        ]);
    }

    /// <summary>
    /// The second and third pictures are not emoji but names registered in PaintUpAndUnder. The
    /// spelling must be the same in both places.
    /// </summary>
    public Node V1() => Tracing(
        ("u", new("umbrella", "⛱️", "u, u, umbrella!", "")),
        ("u", new("under", "under an umbrella", "u, u, under the umbrella!", "")),
        ("U", new("up", "up on a balloon", "u, u, up!", "")));

    /// <summary>
    /// First shows nine friends with a sentence each, then Pip, then asks seven questions. The
    /// child answers by tapping a place, and each place reports to the same callback on the part.
    /// </summary>
    public Node V2()
    {
        const string now = "Now you! Find them all. Tap the right place.";
        string[] opening = ["Let's play hide and seek!", "Everybody has a place. Look!"];
        (string Name, Sprite Friend, string How, Sprite Thing, string Line)[] places =
        [
            ("bear", "🐻", "behind", "🌳", "Bear is behind the tree."),
            ("mouse", "🐭", "in", "👢", "Mouse is in the boot."),
            ("rabbit", "🐰", "behind", "🪨", "Rabbit is behind the stone."),
            ("panda", "🐼", "under", "⛱️", "Panda is under the umbrella."),
            ("owl", "🦉", "on", "⛺", "Owl is on the tent."),
            ("frog", "🐸", "under", "🪑", "Frog is under the chair."),
            ("cat", "🐱", "in", "🧺", "The cat is in the basket."),
            ("snail", "🐌", "under", "🍄", "Snail is under the mushroom."),
            ("duck", "🦆", "in", "🪣", "The duck is in the bucket."),
        ];
        // The sixth question is about the one who isn't there yet.
        string[] asked = ["panda", "mouse", "rabbit", "cat", "bear", "pip", "snail"];
        // The section count equals the number of entries in places, and has to follow when a
        // friend is added or taken away. Each answer must equal the name of a node: those in
        // places, or "pip" for the group made further down.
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
        // Seventeen lines in a fixed order: nine about the places, one that introduces Pip, and
        // seven questions. The questions run parallel to the answers in asked, so the first, about
        // the umbrella, belongs to "panda" and the sixth, about the hat, to "pip". Moving a
        // question means moving its answer too.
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
        // The first five stand in the upper row, at x from -770 to 550 in steps of 330. The other
        // four start again at -770 in the lower row and end at 220, which leaves the right side
        // free for Fox at 720. Places 0 to 4 then get their grass at child index 0, so it is
        // painted beneath the picture.
        Node[] spots = [.. places.Select((p, i) =>
            Hidden(p.Name,
                p.Friend, p.How, p.Thing,
                i < 5 ? -770 + i * 330 : -770 + (i - 5) * 330,
                i < 5 ? 230 : -170, 245).Calls(part.buttonCallBack))];
        // Those above stand on islands of grass.
        foreach (var spot in spots[..5]) spot.Add(Pill("grass", 0, -118, 300, 56, "#7CC766"), 0);
        // Pip shares Fox's x of 720, so she sits over his hat. She starts hidden, because the nine
        // places are introduced before her, and she is kept out of spots so that the grass goes to
        // the upper row alone.
        var pip = Later(Group("pip",
            720, 120, 230, 230,
            new Shape { Color = Color.Clear },
            RightMark(230, 230),
            Friend("pip", 0, Pose.Wave, .5f, -110),
            WrongSign(140)).Calls(part.buttonCallBack));
        // Fox comes after Pip in the list, so his hat is painted over her feet.
        return On(Place.Meadow, Scene(part, [.. spots, pip, Friend("fox", 720, Pose.Stand, .72f, wears: "🎩")]));
    }

    /// <summary>
    /// A picture story in which everybody chooses a hiding place, played by the same kind of part
    /// as a story in another lesson.
    /// </summary>
    public Node V3()
    {
        var part = new C3_L13_V3();
        // Thirteen lines for the thirteen pages below, in the same order. A line put in or taken
        // out needs the same done to its page, or words and pictures drift apart.
        Tell(part,
            ("fox", "Let's play hide and seek! I can find you all!"),
            ("pip", "Yes! You close your eyes, and we hide."),
            ("bear", "I'm big. I can hide behind the tree."),
            ("panda", "I can hide under the bed."),
            ("mouse", "I'm small. I can hide in a shoe!"),
            ("rabbit", "I can hide behind the stone."),
            ("snail", "I'm ready! I hide in my house."),
            ("owl", "I fly up into the tree."),
            ("zarir", "You can't find me! I hide in the box."),
            ("pip", "And me? Shh! I have a very good idea."),
            ("fox", "Ready? I close my eyes!"),
            ("zarir", "I'm not ready! Count back!"),
            ("fox", "Ready or not, here I come!"));
        // Timings within a page depend on each other. In the forest the three runners start at
        // 3.4, 6.4 and 9.4, and each is across before the next sets off. On the box page Zarir and
        // the box share a start of 6 and a length of 2.4. At 8.4 he kneels and the box sinks by
        // 85, it rises again from 10.7 to 11, and at 11 both leave together. He is listed before
        // the box so that it covers him. Change such numbers in pairs.
        return Scene(part,
            Page(Place.Meadow,
                Friend("fox", -560, Pose.Cheer, 1.1f),
                Friend("pip", -160, Pose.Jump),
                Friend("bear", 230, Pose.Clap, .9f),
                Friend("mouse", 520, Pose.Dance),
                Friend("owl", 780, Pose.Wave, .9f)),
            Page(Place.Meadow, Friend("pip", -380, Pose.Point, 1.15f), Friend("fox", 380, Pose.Stand, 1.15f).Does(Pose.Eyes, 1)),
            Page(Place.Forest, Friend("bear", -500, Pose.Stand, 1.05f).Walks(290, 1.2f), Pic("🌳", 330, 60, 820)),
            Page(Place.Bedroom,
                Friend("panda", -600, Pose.Point).Walks(-150, .8f).Leaves(2.4f),
                Pic("🛏️", 250, -70, 640),
                Figure("🐼", 230, -250, 200).Comes(2.4f)),
            Page(Place.Bedroom, Figure("🐭", -260, -190, 170).Moves(140, 220, 1, .7f).Moves(160, 90, 1.8f, .4f), Pic("👢", 200, -130, 480)),
            Page(Place.Forest, Friend("rabbit", -500, Pose.Stand).Does(Pose.Run, .8f).Walks(310, .8f).Does(Pose.Kneel, 3), Pic("🪨", 330, -170, 520)),
            Page(Place.Garden, Friend("snail", -100, size: 2.1f).Grows(.92f, 1.2f, .4f), Figure("🍄", 420, -190, 330)),
            Page(Place.Forest, Pic("🌳", 300, 60, 860), Friend("owl", -560, Pose.Cheer, .8f).Moves(300, 60, .8f, 1.4f).Does(Pose.Sit, 2.3f)),
            Page(Place.LivingRoom,
                Friend("zarir", -350, Pose.Laugh).Moves(250, -120, 1.4f, .7f).Moves(250, -345, 2.2f, .5f),
                Pic("📦", 250, -180, 470)),
            Page(Place.Meadow,
                Friend("fox", 430, Pose.Eyes, 1.15f, wears: "🎩"),
                Friend("pip", -800, Pose.Stand, .8f).Walks(60, .6f).Does(Pose.Think, 2.6f),
                Big("💡", 60, 130, 190).Comes(2.8f)),
            // While he counts, they run past behind his back.
            Page(Place.Forest,
            [
                Friend("bear", -1250, Pose.Run, .75f).Moves(1250, Ground, 3.4f, 2.6f),
                Friend("rabbit", 1250, Pose.Run, .75f).Moves(-1250, Ground, 6.4f, 2.4f),
                Friend("mouse", -1250, Pose.Run, .8f).Moves(1250, Ground, 9.4f, 2.6f),
                Pic("🌳", 420, 60, 820),
                .. Fox(60, Pose.Eyes),
            ]),
            // And then a box has feet.
            Page(Place.Forest,
            [
                Pic("🌳", 420, 60, 820),
                Friend("zarir", -1250, Pose.Run, .7f).Moves(-560, Ground, 6, 2.4f).Does(Pose.Kneel, 8.4f).Moves(-1250, Ground, 11, 2.4f).Does(Pose.Run, 11),
                Pic("📦", -1250, -130, 330)
                    .Moves(-560, -130, 6, 2.4f).Moves(-560, -215, 8.4f, .3f)
                    .Moves(-560, -130, 10.7f, .3f).Moves(-1250, -130, 11, 2.4f),
                .. Fox(60, Pose.Eyes),
                Friend("zarir", -900, Pose.Shout, .85f).Walks(-620).Does(Pose.Shout, 1).Does(Pose.Run, 3.4f).Walks(-1250, 3.4f),
            ]),
            Page(Place.Forest, [Pic("🌳", 420, 60, 820), .. Fox(60, Pose.Cheer), Big("👀", -430, 240, 210).Comes(1)]));
    }

    /// <summary>Fox with Pip on his hat. She goes where he goes, and looks where he looks.</summary>
    static Node[] Fox(float x = -430, Pose pose = Pose.Point, float? to = null, float at = 0, float down = 0, Pose pip = Pose.Sit)
    {
        // Pip gets Fox's x and stands 178 high, on the hat. A lower pose needs a matching down:
        // the kneeling pages pass 112, which puts her at 66. Without it she would float above him.
        Node[] both = [Friend("fox", x, pose, .95f, wears: "🎩"), Friend("pip", x, pip, .5f, 178 - down)];
        // Relies on Friend giving its node an Actor; without one this line throws.
        both[1].Get<Actor>()!.IsCarried = true;
        // Both get the same target and start time, so Pip stays on the hat while Fox walks. Null
        // means that they stand still; zero could not mean that, because it is a real target, the
        // middle of the stage, used on the first page of V4.
        if (to is { } there)
            foreach (var friend in both) friend.Walks(there, at);
        return both;
    }

    // He looks for a long time, and the answer comes only after that.
    public Node V4()
    {
        var part = new C3_L14_V4();
        // Sixteen lines for sixteen pages, matched by order. The first eight let Fox set out and
        // find or miss the others, the ninth counts the friends he has, and the rest are the
        // search for Pip.
        Tell(part,
            ("fox", "Ready or not, here I come!"),
            ("fox", "Who is behind the tree? Bear! I can see you!"),
            ("fox", "Two black ears under the bed! Panda!"),
            ("fox", "Ouch! Who is in my shoe? Mouse!"),
            ("fox", "And here is Rabbit, behind the stone."),
            ("fox", "Hello, Snail! I can see your house."),
            ("fox", "Owl is up in the tree. I can see you, Owl!"),
            ("zarir", "Fox can't find me! He can't find me! Oh no!"),
            ("fox", "Bear, Panda, Mouse, Rabbit, Snail, Owl, Zarir!"),
            ("bear", "But where is Pip?"),
            ("fox", "Is she under the table? I look, and I look. No! Only an apple!"),
            ("fox", "Is she behind this door? Let me see, let me see. No! Only a cake!"),
            ("fox", "Is she in the basket? I open it … slowly, slowly. No! Only a cat!"),
            ("fox", "Is she in the bath? I listen, and I listen. No! Only a duck!"),
            ("mouse", "Fox, look in the water! Who is that, up there on your hat?"),
            ("pip", "Here I am! You look everywhere, Fox, but not on your hat!"));
        // Each page takes its Fox from the helper, so Pip is on the hat from the start and can be
        // spotted long before the story tells it. Whoever hides is listed before the thing that
        // covers them. Panda is there twice: one figure lies behind the bed from the beginning,
        // and another comes at 1.6 in front of it.
        return Scene(part,
            Page(Place.Meadow, [.. Fox(-900, Pose.Cheer, to: 0), Big("🔍", 420, 200, 230).Comes(1)]),
            Page(Place.Forest, [Friend("bear", 260, Pose.Stand, .95f).Walks(20, 2).Does(Pose.Wave, 3), Pic("🌳", 330, 60, 820), .. Fox()]),
            Page(Place.Bedroom,
                [
                    Figure("🐼", 230, -215, 210),
                    Pic("🛏️", 250, -70, 640),
                    Figure("🐼", 230, -260, 210).Comes(1.6f),
                    .. Fox(pose: Pose.Kneel, down: 112),
                ]),
            Page(Place.Bedroom, [Figure("🐭", 230, -70, 190).Moves(230, 190, 1.6f, .5f), Pic("👢", 260, -130, 480), .. Fox()]),
            Page(Place.Forest, [Friend("rabbit", 330, Pose.Cheer), Pic("🪨", 330, -210, 460), .. Fox()]),
            Page(Place.Garden, [Friend("snail", 330, size: 1.9f), .. Fox(pose: Pose.Wave)]),
            Page(Place.Forest, [Pic("🌳", 330, 60, 860), Friend("owl", 330, Pose.Wave, .7f, 60), .. Fox(pose: Pose.PointUp)]),
            Page(Place.LivingRoom,
                [
                    Friend("zarir", 250, Pose.Laugh, 1, -200).Does(Pose.Eyes, 3.6f),
                    Pic("📦", 250, -180, 470),
                    .. Fox(-900, Pose.Point, to: -330, at: 1.6f),
                ]),
            Page(Place.Meadow,
            [
                Friend("bear", -820, Pose.Cheer, .75f),
                Friend("panda", -610, Pose.Wave, .75f),
                Friend("mouse", -425, Pose.Cheer, .9f),
                .. Fox(-90, Pose.Cheer),
                Friend("rabbit", 170, Pose.Wave, .8f),
                Friend("snail", 365, size: .85f),
                Friend("owl", 580, Pose.Cheer, .75f),
                Friend("zarir", 800, Pose.Think, .75f),
            ]),
            Page(Place.Meadow, [Friend("bear", -420, Pose.Think, 1.1f), .. Fox(420, Pose.Think), Big("❓", 0, 260, 240).Comes(.6f)]),
            Page(Place.LivingRoom, [Table(300, -345, 760, 300), Big("🍎", 300, -270, 150), .. Fox(-360, Pose.Kneel, down: 112)]),
            Page(Place.Kitchen, [Fridge(330, -345, "🎂").Opened(), .. Fox(-330)]),
            Page(Place.LivingRoom,
                [Friend("🐱", 330, Pose.Stand, .85f, -250).Feels(Feeling.Tired), Pic("🧺", 330, -170, 440), .. Fox(-230, Pose.Kneel, down: 112)]),
            Page(Place.Bathroom,
            [
                Figure("🦆", 330, 60, 240),
                Pic("🛁", 330, -110, 620),
                .. Fox(-330, Pose.Listen),
                Big("💦", 200, 120, 190).Comes(.8f).Moves(-200, 130, 1, .5f).Sounds("fx:splash", 1).Leaves(1.9f),
            ]),
            Page(Place.River, [.. Fox(-160, Pose.Kneel, down: 112, pip: Pose.Wave), Friend("mouse", 420, Pose.Laugh)]),
            Page(Place.Park,
                [new Confetti(), .. Fox(0, Pose.Cheer, pip: Pose.Cheer), Friend("mouse", 420, Pose.Clap), Friend("bear", -480, Pose.Laugh, .9f)]));
    }

    /// <summary>
    /// Six rooms with three things each. A sentence says where somebody is, and the child taps the
    /// thing that is meant.
    /// </summary>
    public Node V5()
    {
        // One text feeds both the written and the spoken opening, so the two can't differ.
        const string opening = "Everybody hides again! Listen, and look in the right place.";
        var part = new C3_L14_V5
        {
            introtxt = opening,
            introClip = Spoken(opening),
            clipYes = Spoken("Here I am! You are good at this!"),
            clipNo = Spoken("No, nobody is here."),
            wrongSign = WrongSign(200),
        };
        (Place Place, string Line, Sprite Who, (Sprite Thing, int Right)[] _)[] scenes =
        [
            (Place.Bedroom, "Where is Panda? – He is under the bed.", "🐼", [("📦", 0), ("🛏️", 1), ("🪑", 0)]),
            (Place.Forest, "Where is Rabbit? – She is behind the stone.", "🐰", [("🪨", 1), ("⛺", 0), ("🍄", 0)]),
            (Place.LivingRoom, "Where is Mouse? – She is in the boot.", "🐭", [("🧺", 0), ("🧸", 0), ("👢", 1)]),
            (Place.Beach, "Where is Zarir? – He is under the umbrella.", "🦝", [("⛱️", 1), ("⛵", 0), ("🪣", 0)]),
            (Place.Garden, "Where is Bear? – He is behind the tree.", "🐻", [("🌻", 0), ("🌳", 1), ("🧺", 0)]),
            (Place.CampSite, "Where is Pip? – She is in the tent.", "🐤", [("🪵", 0), ("🪣", 0), ("⛺", 1)]),
        ];
        // The answer is the index of the thing marked 1, written as text: Bedroom has 0, 1, 0 and
        // gives "1", Forest has 1, 0, 0 and gives "0". Mark one thing in each scene: with none the
        // answer would be "-1", which fits no place, and with two the first would win.
        part.problems = [.. scenes.Select(s => Ask(s.Line, $"{Array.FindIndex(s._, t => t.Right == 1)}"))];
        // Made from the same list as the problems, so scene n belongs to question n. The three
        // things stand at x -370, 140 and 650, and each hands its index to the click handler,
        // counted the same way as the answer above. The friend's picture is put, hidden, at all
        // three things and not just at the right one.
        part.itemsList = [.. scenes.Select(s => Later(Group("scene",
            0, 0, World.Width, World.Height,
            new Backdrop(s.Place),
            Friend("fox", -790, Pose.Think, .82f),
            Group("places", 0, 0, World.Width, World.Height, s._.Select((t, i) => Group(t.Thing.Name,
                -370 + i * 510, -130, 410, 410,
                new Shape { Color = Color.Clear },
                Pic(t.Thing, 0, 0, 410),
                Later("right", Group("", 0, 60, 260, 260, new PopUp(), Pic(s.Who, 0, 0, 260)))).Calls(part.ClickBtn, i))))))];
        // The scenes are all built hidden and lie on top of each other, so the first has to be
        // shown by hand.
        part.itemsList[0].Show();
        // The wrong sign comes last and is therefore painted above whichever scene is showing. One
        // sign serves all six.
        return Scene(part, [.. part.itemsList, part.wrongSign]);
    }

    public Node V6()
    {
        // The ready-made scene has its things in a child named "places". Moving that child down by
        // 33 and enlarging it by a tenth shifts all four together and leaves their distances in
        // proportion.
        var room = WhereIs("mouse", "🐁", ("under the bed", "🛏️"), ("behind the box", "📦"), ("in the basket", "🧺"), ("on the chair", "🪑"));
        // Everything stands on the floor.
        (room["places"].Position, room["places"].Zoom) = (new(0, -33), 1.1f);
        return room;
    }

    // Everybody hides where it is said. Whoever is found comes out, waves, and hides again.
    public Node V7()
    {
        // Playing takes the touch area first, then the hidden look, then the look when found, and
        // the pictures keep scene coordinates. The area's centre is half its height above y, so
        // its lower edge is at the feet: Bear at size .47 gets 155.1 by 225.6, with the centre
        // 112.8 above the ground. Names are capitalised for the answers and made lower case for
        // Friend.
        static Node Friendly(string name, float x, float size, float toX, float y = Ground) => Playing(name,
            x, y + 240 * size, 330 * size, 480 * size,
            Friend(name.ToLowerInvariant(), x, size: size, y: y),
            Friend(name.ToLowerInvariant(), x, size: size, y: y).Walks(toX).Does(Pose.Wave, .4f));
        // The same for those drawn from a single picture. It slides out in the first .4, and the
        // wave starts when that ends: a turn to 12, to -12 at .6, and back to 0 from .9 to 1.1.
        static Node Small(string name, Sprite picture, float x, float y, float size, float toX, float toY) => Playing(name,
            x, y, size * 1.15f, size * 1.15f,
            Pic(picture, x, y, size),
            Pic(picture, x, y, size).Moves(toX, toY, 0, .4f).Turns(12, .4f, .2f).Turns(-12, .6f, .3f).Turns(0, .9f, .2f));

        // The two opening lines and the two pairs put into data below belong to the tutorial, so
        // they have to name the same friends.
        var part = new C3_L14_V7 { isTutorial = true, rightClip = "fx:right" };
        // Each question carries its two answers as one string, parted by a comma without a space,
        // and both must be names of cards in the list above. A friend may serve in several
        // questions, as Owl and Duck do.
        var scene = part.LooksFor(Place.Park, [Scenic.Oval(330, -330, 680, 130, "#8FD0FF", "#5DB5F2")],
            [
                Friendly("Bear", -675, .47f, -845),
                Friendly("Panda", -445, .47f, -310),
                Small("Mouse", "🐭", -215, -75, 180, -235, 130),
                Small("Snail", "🐌", -50, -95, 165, -20, 110),
                Small("Frog", "🐸", 235, -255, 185, 230, 120),
                Small("Duck", "🦆", 430, -250, 205, 560, 190),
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
            ("Long ears, and a house on a back!", "Rabbit,Snail"),
            ("Tu-whoo! And who has two black ears?", "Owl,Panda"),
            ("Who is black and white, and who is very slow?", "Panda,Snail"),
            ("Find the little mouse and the big bear.", "Mouse,Bear"));
        // The tree, the shoe and the bridge that cover the friends. They are added after the
        // cards, so they are painted over them, and each friend's walk or move leads out to where
        // they can be seen.
        Node[] hiding =
        [
            Pic("🌳", -560, 155, 860),
            Pic("👟", -130, -220, 340),
            Scenic.Cut("M -355 0 L -355 -175 Q 0 -435 355 -175 L 355 0 L 268 0 Q 250 -260 0 -266 Q -250 -260 -268 0 Z", 16, "#D9BE98", "#B08E64")
                .At(345, -350),
        ];
        // The covers lie above the cards, so they must let touches through; otherwise a tap on the
        // tree would not reach Bear or Panda behind it.
        foreach (var place in hiding) scene.Add(place).Touchable = false;
        // Looks among the cards the part received from LooksFor, so it can't be used before that
        // call. The name must match exactly, capital letter included, or First throws.
        Node Spot(string name) => part.cardTransList.First(c => c.Name == name);
        // She sits before the leaves.
        Spot("Owl").ToFront();
        // The same two pairs, in the same order, as the first two lines given to LooksFor.
        part.data = [new() { firstObj = Spot("Bear"), secondObj = Spot("Panda") }, new() { firstObj = Spot("Mouse"), secondObj = Spot("Snail") }];
        return scene;
    }

    /// <summary>
    /// The closing quiz: ten questions about six hidden friends, so four of them are asked for
    /// twice and must be able to hide again.
    /// </summary>
    public Node V8()
    {
        // The second string of each question is the name given to Hides, here in lower case,
        // unlike in V7. Right answers feed the growing house, and Pip speaks the last words.
        var quiz = Closing(new C3_L03_V8().LooksFor(Place.Bedroom, [Flat("shelf", 250, 78, 700, 34, "#C98E5C", 14), Host()],
            [
                Hides("panda", "🐼", "under", "🛏️", -170, -70, 430),
                Hides("mouse", "🐭", "on", "🪑", 170, -185, 270),
                Hides("zarir", "🦝", "in", "📦", 450, -200, 290),
                Hides("pip", "🐤", "under", "☂️", 440, 225, 280),
                Hides("rabbit", "🐰", "behind", "🚪", 715, -120, 420),
                Hides("owl", "🦉", "on", "⏰", 60, 205, 215),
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
            ("I can see you, Mouse! Find her!", "mouse")), Grows.House).Ends("pip", "Here I am! Come in!");
        // Pip has hidden once more, and everybody else comes to her.
        quiz.Below<Growing>()!.Friends = ["pip", "fox", "panda", "rabbit", "bear"];
        // Gives every picture in the growing part's "friend" node the same face that stands for
        // Pip in the quiz above.
        foreach (var face in quiz["growing"]["friend"].AllBelow<Picture>()) face.Sprite = "🐤";
        return quiz;
    }

    // Who is found comes out, and hides again when the next question comes.
    static Node Hides(string name, Sprite friend, string how, Sprite thing, float x, float y, float size)
    {
        // The first three numbers place the friend in hiding, and the last two say where it comes
        // out, again as fractions of the thing's size. Rabbit behind the door at 715, -120 with
        // size 420 hides at 866.2, -52.8 and comes out at 580.6, -78, on the other side of the
        // door.
        var (dx, dy, scale, toX, toY) = how switch
        {
            "behind" => (.36f, .16f, .5f, -.32f, .1f),
            "in" => (0, .52f, .52f, 0, .8f),
            "under" => (0, -.3f, .46f, -.4f, -.2f),
            _ => (0, .44f, .46f, .1f, .66f),
        };
        // These are functions and not variables because the hidden and the found look each need
        // nodes of their own. Positions include x and y, since the groups around them sit at 0, 0.
        Node Who() => Pic(friend, x + dx * size, y + dy * size, size * scale);
        Node What() => Pic(thing, x, y, size);
        Node Out() => Who().Moves(x + toX * size, y + toY * size, 0, .35f).Turns(12, .4f, .2f).Turns(-12, .6f, .3f).Turns(0, .9f, .2f);
        // The branches differ just in who is painted first while hidden, as in Hidden. When found,
        // the thing comes first in both, so that the friend is in front of it even after being
        // "in" or "behind".
        return how is "behind" or "in"
            ? Playing(name,
                x, y, size, size * 1.15f,
                Group("hidden", 0, 0, 0, 0, Who(), What()),
                What(), Out())
            : Playing(name,
                x, y, size, size * 1.15f,
                Group("hidden", 0, 0, 0, 0, What(), Who()),
                What(), Out());
    }

    /// <summary>
    /// The runtime calls this before other code in the module is used, so both pictures are known
    /// by the time V1 asks for them. The attribute requires a static method without parameters or
    /// result.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintUpAndUnder()
    {
        Sprite.Paint("under an umbrella", 512,
            () => Group("", 0, 0, 500, 500, Pic(Doing("mouse", Pose.SitOnTheGround), -10, -110, 290), Pic("☂️", 20, 70, 360)));
        // Painted from back to front: sky, sand, the strip of sea, then a small umbrella, the
        // balloon and Pip. Pip comes after the balloon so that she appears in front of it.
        Sprite.Paint("up on a balloon", 512, () => Group("", 0, 0, 500, 500,
            Scenic.Box(0, 0, 490, 490, 60, "#8FD0FF", "#D9F1FF"),
            Scenic.Box(0, -195, 490, 100, 50, "#F3D28B", "#E3B566"),
            Scenic.Box(0, -140, 490, 40, 0, "#4FB2F2"),
            Pic("⛱️", -150, -165, 80),
            Pic("🎈", 30, 120, 240),
            Pic(Doing("pip", Pose.Cheer), 20, -30, 170)));
    }
}
