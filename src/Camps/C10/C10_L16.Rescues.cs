/*
 * Builds the scenes of five activities, V4 and V6 to V9, in which something has to be found,
 * spelled or named. A question holds a line, the name of the right answer, a page and often a
 * reply; the answer must equal the name of a Spot on that page, and only that Spot gets extra
 * pieces to show once it is found. An Instead among those pieces points at a node already on the
 * page that they replace, so both places must use the same object. V7 and V8 go on to change the
 * part and the scene after these are built, so their steps can't be reordered.
 */
namespace Kestova.Camps;

// Each hero is seen where help is needed, and at home.
public sealed partial class C10_L16
{
    /// <summary>
    /// One picture to choose, with its name as the answer to compare. Without found pieces it calls
    /// the shorter form of Spot instead of handing over an empty list, which is how the wrong cards
    /// are made. The area is 470 wide: a card at 180 covers -55 to 415, and one at 660 starts at
    /// 425.
    /// </summary>
    static Node Card(string name, float x, params IReadOnlyList<IPiece?> found) =>
        found.Count == 0 ? Spot(name, x, -50, 470, 560, Pic(Seen(name), x, -50, 580)) : Spot(name, x, -50, 470, 560, Pic(Seen(name), x, -50, 580), found);

    public Node V4()
    {
        // These nodes are kept in variables because each stands on its page and is also named by
        // an Instead; a second call with the same arguments would make another node, and the one
        // on the page would not be the one replaced. AsOne joins umbrella and cape, or Zarir and
        // sack, so that one Instead covers both.
        Node laughs = Zarir(-600, Pose.Laugh, 1.2f), cape = AsOne(Pic("☂️", -560, 230, 430).Floating(), Pic(Cape, -600, -60, 400)), house = Lifts("🏠", -560),
            tiptoes = AsOne(Zarir(-660, Pose.Carry, 1.1f), Pic("sack", -400, -210, 300)), siren = Pic("🚨", -600, 40, 420);
        // In each question just the card named as the answer has found pieces. What should stay is
        // left out of the replaced node: the dark cape remains when Zarir kneels, and the boots
        // remain when the walking cape goes. There the umbrella and cape are made again one by
        // one, because each moves and turns in its own way. Their moves start at .2 and take .8,
        // so they end at 1, just when the bang appears and the turns begin.
        return AskOnPages(Place.Street, "mei",
            new("Help! Who comes flying?", Hero, Page(new Backdrop(Place.Street, Mood.Night),
                Pic("🏠", -560, -90, 560), Friend("pip", -560, Pose.Beg, .9f, 130),
                Card(Villain, 180), Card(Hero, 660, Super("bear", 660, Pose.Fly, 1, -190).Moves(-680, 0, .1f, 1).Sounds("fx:whoosh", .1f))),
                "Don't worry, I'll help you!"),
            new("He laughs behind his mask, and his cape is dark.", Villain, Page(new Backdrop(Place.Street, Mood.Night),
                Pic("dark cape", -600, -60, 520), laughs,
                Card(Hero, 660), Card(Villain, 180, new Instead { of = laughs }, Zarir(-600, Pose.Kneel, 1.2f), Pic("🐈", -180, -220, 330).Moves(-290, -220, .2f, .6f), Pic("❤️", -260, 120, 200).Comes(.8f))),
                "But he's nice to his cat."),
            new("The cape is walking alone! What is Fox?", Invisible, Page(Place.Park,
                cape, Pic("🥾", -680, -310, 150), Pic("🥾", -520, -310, 150), Flat("lamp", -160, -80, 36, 560, "#4A5578", 10), Pill("light", -160, 220, 160, 160, "#FFE27A"),
                Card(Invisible, 240, new Instead { of = cape }, Pic("☂️", -560, 230, 430).Floating().Moves(-250, 230, .2f, .8f).Turns(-50, 1, .2f), Pic(Cape, -600, -60, 400).Moves(-290, -60, .2f, .8f).Turns(-20, 1, .2f), Pic("💥", -220, 0, 330).Appears(1)), Card(Danger, 700)),
                "Bonk! And he can't see the lamp."),
            new("The siren goes wee-oo, wee-oo!", Danger, Page(new Backdrop(Place.Hills, Mood.Evening),
                siren,
                Card(Promise, 180), Card(Danger, 660, new Instead { of = siren }, Scenic.Oval(-600, 40, 760, 620, "#FF5C5C66"), Pic("🚨", -600, 40, 420).Wobbles(14, .1f, .25f), Super("rabbit", -130, Pose.Cheer, 1.1f))),
                "If there's danger, stay behind me!"),
            new("Bear holds a house over his head. What has he got?", Power, Page(Place.Garden,
                house,
                Card(Power, 180, new Instead { of = house }, Lifts("🏠", -560), Pic("👋", -280, 330, 200).Floating().Comes(.5f)), Card(Steal, 660)),
                "The people inside say hello."),
            new("Tiptoe, tiptoe, and the sack is full.", Steal, Page(new Backdrop(Place.Meadow, Mood.Evening),
                tiptoes,
                Card(Power, 180), Card(Steal, 660, new Instead { of = tiptoes }, Zarir(-660, Pose.Shrug, 1.1f), Pic("sack", -330, -210, 300), Pic("☀️", -330, -60, 260).Moves(-180, 330, .3f, 1.2f).Grows(1.5f, .3f, 1.2f))),
                "Don't steal our yellow! The sun needs it."),
            new("Little finger in little finger.", Promise, Page(Place.Playground,
                Friend("jun", -780, Pose.Hold, 1.05f).FacingRight(), Friend("pip", -440, Pose.Hold, 1.2f),
                Card(Promise, 180, Pic(Promise, 180, -20, 560).Wobbles(4, .1f), Pic("💛", -610, 240, 230).Comes(.2f)), Card(Danger, 700)),
                "A promise is stronger than a rope."));
    }

    // Three heroes hear what has happened.
    public Node V6()
    {
        // The hero who is not the answer: same area and pose as Helps, so nothing gives the right
        // one away before a choice is made.
        static Node Stands(string who, float x) => Spot(who, x, -60, 420, 620, Super(who, x, Pose.Stand, 1));
        static Node Helps(string who, float x, params IEnumerable<IPiece?> helps) => Spot(who, x, -60, 420, 620, Super(who, x, Pose.Stand, 1), helps);
        // The hat belongs to the bus group because the rescue draws a lifted bus and a hat of its
        // own; left outside, the old hat would remain beside the new one. In the leaves group the
        // cat comes before the leaves, so it lies under them.
        Node bus = AsOne(Pic("🚌", -440, -60, 700), Scenic.Stretched("🎩", -250, -368, 330, 110)), late = Pic("⏰", -650, 100, 300), kite = Pic("🪁", -480, 210, 300),
            leaves = AsOne(Pic("🐈", -400, -230, 240), Pic("🍂", -560, -210, 480)), room = Pic("🎂", -560, -180, 360);
        // The last question has no Instead: the cake in room stays, and Fox's found pieces are
        // only the Invisible picture in his own place and the party popper. In the other four, the
        // thing in trouble is replaced by the rescue.
        return By(new C10_L16_V6(), () => AskOnPages(Place.Street, "mei",
            new("A bus is standing on Grandpa's hat.", "bear", Page(Place.Street,
                bus, Friend("grandpa", -820, Pose.Head, .85f, -400),
                Helps("bear", 160, new Instead { of = bus }, Lifts("🚌", -330, .72f, 560), Scenic.Stretched("🎩", -590, -330, 260, 110)), Stands("owl", 640)),
                "Super Bear lifts it with one hand."),
            new("The pizza will be cold in ten seconds!", "rabbit", Page(Place.Restaurant,
                late, Friend("pip", -400, Pose.Beg, 1.2f),
                Stands("fox", 160), Helps("rabbit", 640, new Instead { of = late }, Super("rabbit", 640, Pose.Run, 1).Moves(-1300, 0, .1f, .6f), Pic("🍕", -130, -60, 380).Comes(.7f), Pic("💨", 330, -200, 260).Comes(.3f))),
                "Super Rabbit is already there!"),
            new("A kite is stuck in the clouds.", "pip", Page(Place.Hills,
                Friend("jun", -760, Pose.PointUp, 1.05f), kite, Pic("☁️", -440, 300, 520),
                Stands("bear", 160), Helps("pip", 640, new Instead { of = kite }, Super("pip", -120, Pose.Fly, 1, 60), Pic("🪁", -420, -120, 330).Comes(.3f))),
                "Up, up and away, Super Pip!"),
            new("A kitten is crying somewhere under the leaves.", "owl", Page(new Backdrop(Place.Forest, Mood.Evening),
                leaves,
                Helps("owl", 160, new Instead { of = leaves }, Super("owl", 160, Pose.Listen, 1), Pic("🍂", -760, -270, 260), Pic("🐈", -440, -200, 400).Moves(-200, -200, .3f, .8f)), Stands("rabbit", 640)),
                "Silence! Super Owl can hear it."),
            new("It's a surprise party. Who can hide in an empty room?", "fox", Page(Place.Room,
                room,
                Stands("bear", 160), Helps("fox", 640, Pic(Invisible, 640, -100, 620), Pic("🎉", 200, 250, 300).Comes(.5f))),
                "Nobody will see Super Fox.")));
    }

    public Node V7()
    {
        // Kept in a variable because TapOnBoard fills it and the code below reads m_ship from it
        // and sets its pages.
        var part = new C10_L16_V7();
        // The board is 3 by 4 and takes exactly twelve letters. They are all different, and each
        // is needed by at least one word, so a new word with another letter needs a bigger board.
        // The order of the words also matters: their replies name red, blue, green and yellow, the
        // order of the colours in Sky.
        var scene = TapOnBoard(part, Rainbow, 3, 4, ["h", "e", "r", "o", "c", "a", "p", "m", "s", "k", "t", "l"],
            (["c", "a", "p", "e"], Cape, "Cape! Red is back."),
            (["m", "a", "s", "k"], Mask, "Mask! Take it off, Zarir. Blue is back."),
            (["h", "e", "r", "o"], Landing, "Hero! That's you. Green is back."),
            (["s", "t", "e", "a", "l"], Steal, "Steal! Never again. Yellow is back, too."));
        // The rainbow comes home over the real sea, and two heroes wait for it on the beach.
        part.m_ship!["sky"].Hide();
        // m_ship has a value only after TapOnBoard has run, which is what the ! above relies on.
        part.m_ship["images"].Scale = new(1.5f);
        // The scene's own bear makes room for the two heroes added next.
        scene["bear"].Hide();
        scene.Add(Super("bear", -690, Pose.Cheer, .62f, -480));
        scene.Add(Super("pip", -400, Pose.Cheer, .75f, -490));
        // With each word one colour more is in the sky.
        part.pages =
        [
            Sky(1, Mood.Evening, Super("bear", -160, Pose.Cheer, 1.3f, -400), Friend("fox", 640, Pose.PointUp, 1.1f, -400)),
            Sky(2, Mood.Day, Friend("zarir", 160, Pose.Hold, 1.4f, -400, Mask).Feels(Feeling.Shy), Super("pip", -520, Pose.Point, 1.3f, -400)),
            Sky(3, Mood.Day, Super("pip", 0, Pose.Cheer, 1.6f, -400), Friend("mouse", -620, Pose.Clap, 1.1f, -400), Friend("rabbit", 620, Pose.Clap, 1.1f, -400)),
            Sky(4, Mood.Day, Friend("zarir", 0, Pose.Wave, 1.35f, -400).Feels(Feeling.Happy), Super("bear", -560, Pose.Clap, 1.1f, -400), Super("pip", 560, Pose.Clap, 1.25f, -400)),
        ];
        // This loop reads part.pages, so it must follow the assignment. The pages are needed
        // twice, in the part and as nodes in the scene. They take no touches, so that they don't
        // catch the taps meant for the letters.
        foreach (var page in part.pages) scene.Add(Later(page)).Touchable = false;
        return scene;

        // Each oval is 110 smaller than the one before, so it lies 55 further in on every side,
        // exactly the edge width, and the bands touch without a gap. For two colours the widths
        // are 1700 and 1590. The ovals are centred at -280, the lower border of the 560 high
        // group, so the Mask leaves only their upper halves: an arch. Take starts from red, so a
        // page keeps the earlier colours and adds one.
        static Node Sky(int colours, Mood hour, params IEnumerable<IPiece?> there) => View(Place.Beach, 1.4f, hour,
        [
            Group("bow", 0, 250, 1800, 560, [new Mask(), .. new Color[] { "#F2605A", "#4A8DF0", "#4CC070", "#FFD24A" }.Take(colours).Select((colour, i) => Scenic.Oval(0, -280, 1700 - i * 110, 1060 - i * 110, Color.Clear).Edged(55, colour))]),
            .. there,
        ]);
    }

    // What heroes do with their superpowers at home.
    public Node V8()
    {
        // A thing to choose in a square area as large as its picture; the defaults set it on the
        // floor at the usual size. Found below has no defaults, because the found pieces follow as
        // params.
        static Node Thing(string name, Sprite look, float x, float y = -170, float size = 400) => Spot(name, x, y, size, size, Pic(look, x, y, size));
        static Node Found(string name, Sprite look, float x, float y, float size, params IEnumerable<IPiece?> found) => Spot(name, x, y, size, size, Pic(look, x, y, size), found);
        // The variable fox holds Mum, as Fox can't be seen in his question and she is the one
        // looking for him. The nodes for bear, rabbit, snail, pip and panda are also named by an
        // Instead further down, so they must be these same objects; the other three just stay on
        // their pages.
        Node bear = Super("bear", -620, Pose.Think, 1.1f), rabbit = Super("rabbit", -620, Pose.Stand, 1.1f), fox = Friend("mum", -680, Pose.Shout, 1.05f), mouse = Super("mouse", -620, Pose.Eyes, 1.5f),
            owl = Super("owl", -620, Pose.Listen, 1.1f), snail = Friend("snail", -620, size: 1.1f), pip = Super("pip", -620, Pose.PointUp, 1.4f), panda = Friend("panda", -620, Pose.Stand, 1.1f);
        (string Who, string Can, string AtHome, Sprite Power, Node Page, Node Home)[] heroes =
        [
            ("bear", "I can lift a house.", "He cleans under the sofa, and under the house.", "💪", Page(Place.Meadow, Lifts("🏠", 0, .8f, 450), Friend("mouse", 560, Pose.Cheer, 1.3f)),
                Page(Place.LivingRoom, Lifts("🛋️", -200, .85f, 520), Pic("🧦", 160, -290, 190), Pic("🧹", 480, -130, 430)).Bare(Furnishing.Sofa)),
            ("rabbit", "I can run faster than the wind.", "She's back with the bread before you say \"bread\".", "💨", Page(Place.Street, Pic("💨", -560, -180, 360), Friend("rabbit", -260, Pose.Run, 1.25f, holds: "🍞").FacingRight().Walks(260, .2f)),
                Page(Place.Kitchen, Friend("mum", -480, Pose.Head, 1.1f).Feels(Feeling.Surprised), Friend("rabbit", 200, Pose.Hold, 1.25f, holds: "🍞"), Pic("💨", 600, -180, 380))),
            ("fox", "I can be invisible.", "Nobody finds him at bath time.", Invisible, Page(Place.Bathroom, Pic(Invisible, -200, -40, 720), Friend("mum", 520, Pose.Think, 1.1f)),
                Page(Place.Bathroom, Friend("mum", -560, Pose.Hold, 1.1f, holds: "towel"), Pic("🛁", 100, -130, 560), Friend("dad", 640, Pose.Eyes, 1.05f), Pic("🥾", 40, 150, 170).Turned(180), Pic("🥾", 200, 150, 170).Turned(180))),
            ("mouse", "I can see through walls and doors.", "She knows what's in every present.", "👀", Page(Place.Party, Super("mouse", -460, Pose.Eyes, 1.5f), Pic("🎁", 260, -60, 660), Pill("seen", 260, -110, 420, 340, "#FFF3CF"), Pic("🧸", 260, -110, 310)),
                Page(new Backdrop(Place.LivingRoom, Mood.Evening), [Super("mouse", -680, Pose.Point, 1.5f), .. new Sprite[] { "🧦", "⚽", "🍰" }.SelectMany((inside, i) => new[] { Pic("🎁", -170 + i * 440, -110, 430), Pill("seen", -170 + i * 440, -145, 270, 220, "#FFF3CF"), Pic(inside, -170 + i * 440, -145, 190) })])),
            ("owl", "I can hear a butterfly.", "She hears the fridge door at night.", "👂", Page(new Backdrop(Place.Kitchen, Mood.Night), Super("owl", -360, Pose.Listen, 1.25f), Pic("🦋", 200, 200, 260).Moves(560, 300, .2f, 2), Friend("mouse", 520, Pose.Hush, 1.1f)),
                Page(new Backdrop(Place.Kitchen, Mood.Night), Opened(Fridge(330, -400, "🧀", "🥛", "🍎", "🥕", "🍰", "🍇")), Friend("bear", -40, Pose.Hush, 1.05f), Super("owl", -640, Pose.Listen, 1.25f))),
            ("snail", "I can walk on the ceiling.", "She dusts the lamps.", "🙃", Page(Place.Bedroom, Scenic.Box(0, 480, 1960, 170, 0, "#E8B98A", "#C98E5C"), Group("hangs", -160, 210, 0, 0, Friend("snail", 0, size: 1.1f, y: -190)).Turned(180).Moves(120, 210, .2f, 2)),
                Page(Place.Library, Scenic.Box(0, 480, 1960, 170, 0, "#E8B98A", "#C98E5C"), Flat("cable", 300, 260, 14, 300, "#5A4A3A", 0), Pic("💡", 300, 10, 360).Turned(180), Group("hangs", -160, 210, 0, 0, Friend("snail", 0, size: 1.2f, y: -190)).Turned(180), Pic("🪶", 120, 120, 260).Wobbles(20, .2f, 2))),
            ("pip", "I can fly without a plane.", "She picks the top apples.", "🪽", Page(Place.Garden, Pic("🌳", 360, 20, 940), Pic("🍎", 360, 300, 200), Super("pip", -60, Pose.Fly, 1.1f, -40)),
                Page(Place.Farm, Pic("🌳", 200, 40, 900), Pic("🍎", 100, 330, 190), Super("pip", -160, Pose.Fly, 1.1f, 60), Friend("panda", -680, Pose.Hold, 1.15f, holds: "🧺"), Pic("🍎", -500, 60, 170).Moves(-680, -90, .2f, .6f))),
            ("panda", "I can sleep through a storm.", "His alarm clock gave up.", "💤", Page(new Backdrop(Place.Bedroom, Mood.Rain), Friend("panda", -160, Pose.SleepInBed, 1.3f), Pic("⚡", -560, 280, 300), Pic("⏰", 640, -200, 330).Wobbles(16, .2f).Wobbles(16, .8f)),
                Page(Place.Bedroom, Friend("panda", 260, Pose.SleepInBed, 1.4f), Pic("⏰", -480, -200, 430).Turned(90), Pic("💫", -480, 90, 230)).Bare(Furnishing.Bed)),
        ];
        // Hides the door so that the food behind it can be seen, and gives back the same node, so
        // the call fits inside a page's list.
        static Node Opened(Node fridge)
        {
            fridge["door"].Hide();
            return fridge;
        }

        // For pages that only tell something: there is no reply, and a missing page becomes an
        // empty group, as in the closing line.
        static QuestionPage Told(string line, Node? page = null) => new(line, "", page ?? AsOne());
        // Six heroes stand 290 apart, from -810 to 640. Fox is added as the Invisible picture and
        // the snail as a Friend in front, which makes eight.
        static Node Team(Place place, Pose pose) => Page(place,
        [
            .. new[] { "bear", "rabbit", "mouse", "owl", "pip", "panda" }.Select((who, i) => Super(who, i * 290 - 810, pose, who is "mouse" or "pip" ? 1.1f : .95f)),
            Pic(Invisible, 860, -150, 400), Friend("snail", -60, size: .8f, y: -400),
        ]);
        // The part stays in a variable because the loop after the scene changes its problems.
        // Their order is one opening page, eight for what heroes can do, one more introduction,
        // eight at home, eight questions and a closing page, 27 in all.
        var part = new C10_L16_V8();
        var scene = By(part, () => AskOnPages(Place.LivingRoom, "mei",
        [
            Told("Here are eight superheroes. What can they do?", Team(Place.Park, Pose.Cheer)),
            .. heroes.Select(hero => Told(hero.Can, hero.Page)),
            Told("Once more! Look how they use it at home.", Team(Place.LivingRoom, Pose.Wave)),
            .. heroes.Select(hero => Told(hero.AtHome, hero.Home)),
            new("Super Bear cleans under the sofa. What does he lift?", "sofa", Page(Place.LivingRoom, bear,
                Found("sofa", "🛋️", 30, -170, 460, new Instead { of = bear }, Lifts("🛋️", -420, .82f, 500), Pic("🧦", 30, -280, 190)), Thing("lamp", "🪴", 640)),
                "And tomorrow he cleans under the house."),
            new("She's back before you say \"bread\". What has Super Rabbit got?", "bread", Page(Place.Kitchen, rabbit,
                Thing("milk", "🥛", 30), Found("bread", "🍞", 560, -170, 400, new Instead { of = rabbit }, Friend("rabbit", -620, Pose.Run, 1.1f).FacingRight().Walks(0, .1f), Pic("🍞", 440, -110, 400), Pic("💨", -480, -180, 300).Comes(.1f))),
                "She runs faster than the wind."),
            new("It's bath time, and nobody can see Super Fox. Where is he?", "bath", Page(Place.Bathroom, fox,
                Found("bath", "🛁", 0, -150, 500, Pic("🛁", 0, -150, 500), Pic("🥾", -40, 130, 170).Turned(180), Pic("🥾", 130, 130, 170).Turned(180), Pic("🫧", 60, 330, 300).Comes(.3f)), Thing("cupboard", "🧺", 640)),
                "Invisible, but wet!"),
            new("Super Mouse can see through paper. Her teddy is in the tall present.", "tall", Page(Place.Party, mouse,
                Found("tall", "🎁", 90, -50, 600, Pic("🎁", 90, -50, 600), Pill("hole", 90, -100, 400, 330, "#FFF3CF"), Pic("🧸", 90, -100, 300)), Thing("small", "🎁", 660, -230, 260)),
                "She knows what's in every present."),
            new("Super Owl hears a soft squeak. Who's at the fridge?", "mouse", Page(new Backdrop(Place.Kitchen, Mood.Night), owl,
                Spot("bear", 80, -60, 420, 620, Friend("bear", 80, Pose.Stand, 1)), Spot("mouse", 620, -90, 420, 560, Friend("mouse", 620, Pose.Hush, 1.3f), Friend("mouse", 620, Pose.Hold, 1.3f, holds: "🧀").Feels(Feeling.Shy))),
                "She hears every bite."),
            new("Super Snail dusts the lamp up there. Where does she walk?", "ceiling", Page(Place.Bedroom,
                Spot("ceiling", 0, 450, 1900, 180, Scenic.Box(0, 460, 1960, 170, 0, "#E8B98A", "#C98E5C"), Scenic.Box(0, 460, 1960, 170, 0, "#E8B98A", "#C98E5C"), new Instead { of = snail }, Group("hangs", -400, 200, 0, 0, Friend("snail", 0, size: .9f, y: -170)).Turned(180).Moves(-60, 200, .2f, 2)),
                Flat("cable", 300, 290, 14, 200, "#5A4A3A", 0), Pic("💡", 300, 120, 230).Turned(180), snail, Spot("carpet", 280, -290, 620, 220, AsOne(Scenic.Oval(280, -320, 760, 150, "#E5484D", "#B8323A"), Scenic.Oval(280, -314, 620, 108, "#FFD98A", "#F2B95A")))),
                "She has breakfast up there, too."),
            new("Super Pip can fly. She picks the top apple.", "top", Page(Place.Garden, pip,
                Pic("🌳", 300, 20, 940),
                Found("top", "🍎", 300, 310, 240, new Instead { of = pip }, Super("pip", -60, Pose.Fly, 1, -40), Pic("🍎", 130, 180, 240)), Thing("low", "🍎", 130, 20, 240), Thing("low right", "🍎", 490, 40, 240)),
                "And she didn't need a ladder."),
            new("Super Panda sleeps through every storm. What does he need now?", "bed", Page(new Backdrop(Place.Bedroom, Mood.Night), panda, Pic("⚡", -200, 300, 260),
                Thing("clock", "⏰", 30), Found("bed", "🛏️", 560, -150, 520, new Instead { of = panda }, Friend("panda", 480, Pose.SleepInBed, 1.2f), Pic("💤", 300, 260, 260).Comes(.3f))),
                "His alarm clock gave up."),
            Told("Eight heroes, eight superpowers! What's yours?"),
        ]));
        // Runs after By has returned, since it needs both the filled problems and the finished
        // scene. The index gives each hero a page and a place in the grid.
        foreach (var (i, hero) in heroes.Index())
        {
            // The + 1 skips the opening page, so bear at 0 gets problem 1 and panda at 7 gets
            // problem 8. A page put in before these would give the voices to the wrong lines. Here
            // the hero speaks the line, not the host mei.
            part.problems[i + 1]._questionAudio = Spoken(hero.Can, hero.Who);
            // Four columns around the middle: -630, -210, 210 and 630. The row comes from the
            // whole-number division i / 4 below, which gives 190 for the first four and -210 for
            // the rest. The snail, at 5, lands at -210, -210.
            var x = (i % 4 - 1.5f) * 420;
            // The outer groups sit at 0, 0, so x and y inside them count from the middle of the
            // scene. The answer group carries the position itself, which is why its circle and
            // picture are at 0, 0.
            scene.Add(Group($"hero {i + 1}", 0, 0, 0, 0, Group("InputField", 0, 0, 0, 0,
                Later("img", Pic(hero.Power, x, 0, 250)),
                Later("answer", Group("", x, 190 - i / 4 * 400, 0, 0, Pill("", 0, 0, 330, 330, Color.White, new PopUp(), Pic(hero.Power, 0, 0, 250)))))), i);
        }
        return scene;
    }

    // All of it is still grey. What is found gets its colours back, and the town, too.
    public Node V9()
    {
        // Puts three things on three stands at -560, 0 and 560. The answer must be one of the
        // three names, or no spot would lift the fog. Zip stops at the shorter list, so a fourth
        // name would be dropped without an error, and with two names one stand would stay empty.
        static QuestionPage Grey(Place place, string line, string answer, string reply, params IReadOnlyList<string> three)
        {
            // Made anew for each page, so that finding the answer clears this page alone. It comes
            // last in the list to lie over everything, and the answer's Instead takes it away,
            // which brings the colours back.
            var fog = NoColours();
            return new(line, answer, Page(place,
            [
                .. new[] { -560f, 0, 560 }.Select(x => Scenic.Box(x, -320, 480, 150, 30, "#FFF6E0", "#E2BE8A")),
                .. three.Zip([-560f, 0, 560], (name, x) => name == answer
                    ? Spot(name, x, 0, 500, 560, Pic(Looks(name), x, 20, 590), [new Instead { of = fog }, .. name == Power ? MeiAsks(x) : [Pic(Looks(name), x, 20, 620).Wobbles(6, .1f), Pic("✨", x + 200, 260, 260).Comes(.2f)]])
                    : Spot(name, x, 0, 500, 560, Pic(Looks(name), x, 20, 590))),
                fog,
            ]), reply);
        }

        // Used only when Power is the right answer, where Mei's "please" is shown in place of the
        // picture. As a wrong choice, Power looks like any other thing.
        static Node[] MeiAsks(float x) => [Friend("mei", x, Pose.Beg, 1.4f).Feels(Feeling.Friendly), Pic("❤️", x + 260, 260, 260).Comes(.2f)];

        // Three names have pictures of their own here, and all others go to Seen. The text must
        // match the names given to Grey exactly, capitals too.
        static Sprite Looks(string name) => name switch { "rainbow" => Rainbow, "mask" => Mask, "cape" => Cape, _ => Seen(name) };

        // By and WithCounter must get the same part, hence the variable.
        var part = new CardQuizPart();
        // Ten questions with ten different answers, and the right stand changes from each question
        // to the next: left, middle, right, middle and so on. Keep that when adding one, or the
        // place could be guessed. The last page is drawn without fog, so the town ends in full
        // colour.
        return WithCounter(By(part, () => AskOnPages(Place.Hills, "pip",
            Grey(Place.Street, "It's round his eyes, and nobody knows who he is.", "mask", "Take it off, Zarir!", "mask", Danger, Promise),
            Grey(Place.Hills, "All the colours together, after the rain!", "rainbow", "Now it's home again.", "cape", "rainbow", Power),
            Grey(Place.Snow, "The ice is thin! What's that?", Danger, "Come back slowly!", Hero, Steal, Danger),
            Grey(Place.Playground, "I take your bike and don't ask. What do I do?", Steal, "And now I'm bringing it back. Sorry!", Promise, Steal, "rainbow"),
            Grey(Place.Theatre, "He can be bad today and good tomorrow.", Villain, "Somebody only had to ask him.", Villain, "cape", Danger),
            Grey(Place.Kitchen, "Don't worry, I'll help you! Who says that?", Hero, "And he's got time for tea, too.", "mask", Steal, Hero),
            Grey(Place.Park, "I say it, and then I must do it.", Promise, "Little finger, big word.", "rainbow", Promise, Villain),
            Grey(Place.Beach, "It's red, and the wind loves it.", "cape", "Flap, flap!", "cape", Invisible, Steal),
            Grey(Place.Classroom, "My chair is empty, but I'm sitting on it! What am I?", Invisible, "Boo!", Danger, "mask", Invisible),
            Grey(Place.Garden, "Mei's is the best one of all: she says please.", Power, "And you've got it, too.", Hero, Power, "rainbow"))), part,
            Page(Place.Street,
                Pic(Rainbow, 0, 190, 1000),
                Super("bear", -620, Pose.Cheer, 1.1f), Friend("mei", -200, Pose.Hug, 1.15f), Friend("zarir", 220, Pose.Cheer, 1.15f), Super("pip", 660, Pose.Jump, 1.3f)))
            .Ends("mei", "One little please, and all our colours are back!");
    }
}
