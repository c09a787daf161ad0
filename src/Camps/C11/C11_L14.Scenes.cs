/*
 * Makes a lesson about the five senses out of nine activities, V1 to V9, with a place and a host
 * for each. Paint runs when the module is loaded and registers the lesson's own pictures under
 * names; the V methods then use these names wherever a Sprite is wanted. V1 is a story, V2 to V4
 * lay out their own stage and fill a part with lists, and V5 to V9 hand words and pictures to
 * ready-made builders. Questions find their answers through strings or through numbers made from
 * list positions, so lists that belong together have to keep the same order.
 */
using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Kestova.Camps;

/// <summary>With a scarf over their eyes the friends guess what is in Grandma's kitchen, and the soup really is mud.</summary>
public sealed class C11_L14 : Lesson
{
    public override (string Title, string Emoji) Cover => ("My five senses", "👃");

    /// <summary>
    /// Entry 0 belongs to V1 and entry 8 to V9, in step with Hosts. V1 to V6 name their place again
    /// in their own code, so a change here has to be made there too. V3 starts in the kitchen as
    /// listed, and its second stage goes to the garden.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Kitchen,
        Place.Museum,
        Place.Kitchen,
        Place.Kitchen,
        Place.Forest,
        Place.Garden,
        Place.Market,
        Place.Kitchen,
        Place.Meadow,
    ];

    /// <summary>
    /// Nine names for the nine places above, in the same order. V2 and V3 write "owl" again where
    /// the host speaks, and V3 hands over to Fox for its second stage.
    /// </summary>
    public override string[] Hosts => ["grandma", "owl", "owl", "grandma", "panda", "mouse", "zarir", "bear", "grandma"];

    /// <summary>
    /// These are the keys under which Paint registers its pictures. A string turns into a Sprite by
    /// itself, so a misspelt literal would still compile, while a misspelt constant does not.
    /// </summary>
    const string
        Scarf = "scarf over the eyes",
        MudSoup = "soup of mud",
        Sense = "sense",
        Smell = "smell",
        Touch = "touch",
        Bitter = "bitter",
        Smooth = "smooth",
        Rough = "rough",
        Sticky = "sticky",
        Blindfold = "blindfold";

    /// <summary>
    /// The runtime calls this once, before other code of this module is used, so the names are
    /// known by the time a scene asks for them. Such a method has to stay static, without
    /// parameters and at least internal.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // Later pieces lie over earlier ones. The two hanging ends come first, the band covers
        // their tops, and the knot goes on last. It sits at 256, close to the band's right edge at
        // 560 / 2 = 280, and hides where the ends begin.
        Sprite.Paint(Scarf, () =>
        [
            Flat("end", 268, -70, 70, 170, "#C93A55", 26).Turned(24),
            Flat("end", 236, -90, 70, 170, "#E5506B", 26).Turned(-10),
            Flat("scarf", 0, 0, 560, 150, "#F2647A", 60),
            Flat("fold", 0, 22, 520, 14, "#FF9FB0", 7),
            Pill("knot", 256, 0, 90, 100, "#D9455F"),
        ]);
        // The plain bowl gets its own filling: a mud oval 440 wide in a bowl of 560, a lighter
        // gleam on it, and two bits of potato that come last so that they swim on top.
        Sprite.Paint(MudSoup, () =>
        [
            Pic("plain-bowl", 0, -30, 560),
            Pill("mud", 0, 70, 440, 130, "#6B4229"),
            Pill("gleam", -60, 88, 240, 40, "#87583A"),
            Pill("potato", 90, 82, 110, 62, "#B98552"),
            Pill("potato", -110, 62, 84, 48, "#A57446"),
        ]);
        // Five signs in a ring that fills a square of 600: the ears and nose reach 200 + 100 = 300
        // to the sides, and the eye reaches 195 + 105 = 300 at the top.
        Sprite.Paint(Sense, () =>
        [
            Pic("👁️", 0, 195, 210),
            Pic("👂🏻", 200, 55, 200),
            Pic("✋🏻", 130, -170, 210),
            Pic("👅", -130, -170, 200),
            Pic("👃🏻", -200, 55, 200),
        ]);
        // The rose comes second and so lies in front of the fox, down on the left where his nose
        // goes into it.
        Sprite.Paint(Smell, () => [Pic("🦊", 60, 40, 500), Pic("🌹", -120, -120, 360)]);
        // The finger is above the snail and points down at it, since y grows upwards in these
        // lists.
        Sprite.Paint(Touch, () => [Pic("🐌", 70, -90, 440), Pic("👇🏻", 110, 190, 230)]);
        // Draws on the canvas itself, because the bear needs a feeling as well as a pose.
        // Rectangles count from the top left corner here and y grows downwards, unlike the lists
        // around it. The cup is painted after the bear to stand in front of him, and the cast is
        // needed because a string has no Paint.
        Sprite.Paint(Bitter, 512, canvas =>
        {
            Actor.Paint(canvas, SKRect.Create(20, 0, 470, 620), "bear", Pose.Stand, feeling: Feeling.Yucky);
            ((Sprite)"☕").Paint(canvas, SKRect.Create(20, 290, 230, 230));
        });
        // Mouse dances on a mirror. The grey pill is 40 wider and higher than the glass, and the
        // glass sits 10 higher, so the rim shows 10 at the back and 30 in front, which gives it
        // some thickness. The three strokes on the right show the wind of the dance.
        Sprite.Paint(Smooth, () =>
        [
            Pill("mirror", 0, -190, 590, 190, "#9FB2CC"),
            Pill("glass", 0, -180, 550, 150, "#CDEBFF"),
            Flat("gleam", -120, -180, 190, 16, Color.White, 8).Turned(12),
            Flat("gleam", 130, -160, 120, 12, Color.White, 6).Turned(12),
            Pic(Doing("mouse", Pose.Dance), 20, 80, 480),
            Flat("wind", 250, 60, 90, 12, "#9FC4E8", 6),
            Flat("wind", 240, 0, 110, 12, "#9FC4E8", 6),
        ]);
        // The stubble looks random but comes from remainders, so it is the same whenever it is
        // painted. Hair 0 is at -150, -70, turned by 25. Hair 1 is at (47 - 150) * .94, about -97,
        // and -70 - 29 = -99, turned by -6. Heights stay between -70 and -189 and keep to the
        // lower face, and turns stay between -24 and 25.
        Sprite.Paint(Rough, () =>
        [
            Pic("👴🏻", 0, 60, 560),
            .. Enumerable.Range(0, 34).Select(i => Flat("hair",
                (i * 47 % 300 - 150) * (1 - i * 3 % 10 * .02f),
                -70 - i * 29 % 120, 9, 30, "#8A8F9C", 4).Turned(-(i * 31 % 50 - 25))),
            Pic("🖐🏼", 160, -170, 230).Turned(20),
        ]);
        // The paws end at -75 and 75, and the threads are 250 or 260 wide, so their ends reach
        // about 50 onto both paws and seem to stick there. That is why the threads come after the
        // paws.
        Sprite.Paint(Sticky, () =>
        [
            Pic("🍯", 0, 150, 320),
            Pill("paw", -190, -140, 230, 250, "#8A5F4B"),
            Pill("paw", 190, -140, 230, 250, "#8A5F4B"),
            Flat("thread", 0, -70, 260, 22, "#FFB02E", 11),
            Flat("thread", 0, -140, 250, 18, "#FFC04D", 9),
            Flat("thread", 0, -205, 260, 24, "#FFB02E", 12),
            Pill("drop", 10, -250, 40, 80, "#FFB02E"),
        ]);
        // Uses the scarf picture from above as a piece of its own, so the name Scarf must be
        // registered when this one is drawn.
        Sprite.Paint(Blindfold, () => [Pic("🐼", 0, 0, 580), Pic(Scarf, 10, 10, 560)]);
    }

    // Whoever guesses sees nothing.
    static Node Guesser(string who, float x, Pose pose, float size, float y = Ground, Sprite? holds = null) =>
        Friend(who, x, pose, size, y, holds).OnFace(Pic(Scarf, 0, 0, 100), -.02f, .92f);

    /// <summary>
    /// Guesser or Friend decides who wears the scarf on a page, and this carries the joke: Panda is
    /// a Friend again as soon as Grandpa has spoken, while Fox stays a Guesser until the last page.
    /// On the second page the egg leaves and the chick comes at the same moment, 2.6, in nearly the
    /// same place, so one turns into the other. A page may hold several lines, as with Dad and Owl.
    /// </summary>
    public Node V1() => Story(
        ([("grandma happy", "Put on the blindfold, and guess what's in my kitchen!")],
            Page(Place.Kitchen,
                Friend("grandma", -560, Pose.Hold, 1.2f, holds: "silk-scarf"),
                Guesser("pip", -130, Pose.Stand, 1.15f),
                Guesser("panda", 230, Pose.Stand, 1.1f),
                Guesser("fox", 640, Pose.Cheer, 1.15f))),
        ([("pip surprised", "It feels smooth. An egg! … It says hello.")],
            Page(Place.Kitchen,
                Table(300, Ground, 760, 280),
                Guesser("pip", -260, Pose.Point, 1.5f),
                Pic("🥚", 160, 40, 260).Leaves(2.6f),
                Pic("🐣", 160, 50, 290).Comes(2.6f))),
        ([("panda", "Mine is rough. It's a stone!")],
            Page(Place.Kitchen, Guesser("panda", 260, Pose.Point, 1.35f), Friend("grandpa", -180, Pose.Kneel, 1.35f).Feels(Feeling.Surprised))),
        ([("grandpa laughs", "That's my chin. I must shave.")],
            Page(Place.Kitchen, Friend("grandpa", -240, Pose.Mouth, 1.35f), Friend("panda", 360, Pose.Laugh, 1.3f), Pic("🪒", 20, -230, 190))),
        ([("rabbit happy", "It smells sweet. It's a rose!")],
            Page(Place.Kitchen, Guesser("rabbit", -280, Pose.Nose, 1.45f), Pic("🧼", 130, -60, 300), Friend("mum", 560, Pose.Laugh, 1.2f))),
        ([("bear happy", "It's sticky. It's good. It's empty.")],
            Page(Place.Kitchen,
                Guesser("bear", -120, Pose.Eat, 1.35f, holds: "🍯"),
                Pic("🍯", 420, -240, 240).Turned(-95),
                Pic("🍯", 700, -240, 240).Turned(-80))),
        ([("dad", "How does it taste?"), ("owl yucky", "Brrr, it tastes bitter! Coffee!")],
            Page(Place.Kitchen,
                Friend("owl", -160, Pose.Drink, 1.5f, holds: "☕"),
                Friend("dad", 500, Pose.Shoulders, 1.15f).Feels(Feeling.Surprised))),
        ([("grandma", "And now you, Fox. Open your mouth!")],
            Page(Place.Kitchen, Friend("grandma", -360, Pose.Hold, 1.3f, holds: MudSoup), Guesser("fox", 300, Pose.Cheer, 1.35f))),
        ([("fox", "Mud! Warm, brown mud!")],
            Page(Place.Kitchen,
                Guesser("fox", 260, Pose.Eat, 1.4f, holds: "🥄"),
                Pic(MudSoup, -30, -170, 330),
                Friend("grandma", -520, Pose.Stand, 1.25f).Feels(Feeling.Surprised))),
        ([("grandma angry", "That, my dear, is my soup.")],
            Page(Place.Kitchen,
                Friend("grandma", -300, Pose.Shoulders, 1.45f),
                Guesser("fox", 240, Pose.Stand, 1.2f),
                Friend("rabbit", 560, Pose.Mouth, 1.05f).Feels(Feeling.Scared),
                Friend("panda", 800, Pose.Mouth, 1).Feels(Feeling.Scared))),
        ([("fox worried", "It's … the best mud in the world?")],
            Page(Place.Kitchen,
                Guesser("fox", 100, Pose.Shoulders, 1.6f),
                Pic("💦", 330, 250, 200),
                Friend("grandma", -560, Pose.Shoulders, 1.25f).Feels(Feeling.Angry))),
        ([("grandma surprised", "Oh! It is mud!")],
            Page(Place.Kitchen,
                Friend("grandma", -420, Pose.Eat, 1.35f, holds: "🥄"),
                Friend("fox", 40, Pose.Cheer, 1.15f),
                Friend("grandpa", 560, Pose.Carry, 1.2f, holds: "🥔").Feels(Feeling.Shy).Walks(760, 1.4f),
                Pill("dirt", 470, -330, 90, 40, "#7A5038"),
                Pill("dirt", 330, -345, 60, 28, "#7A5038"))));

    /// <summary>
    /// Five friends first tell about a sense, then the owl asks five questions, one for each sense.
    /// Lines and pictures stand together in told and asked, and are taken apart below into lists
    /// that keep this order.
    /// </summary>
    public Node V2()
    {
        (string Name, Sprite Picture)[] senses = [("eye", "👁️"), ("ear", "👂🏻"), ("nose", "👃🏻"), ("tongue", "👅"), ("hand", "✋🏻")];
        (string Who, string Line, Node[] Seen)[] told =
        [
            ("owl",
                "With this sense I see you even at night.",
                [Flat("night", 0, 0, 1920, 1080, "#0E1A4A99", 0), Pic("🌙", 620, 150, 200), Friend("owl", 0, Pose.Eyes, 1.05f)]),
            ("rabbit happy", "With mine I hear a carrot grow.",
                [Friend("rabbit", -220, Pose.Listen, 1.05f), Pic("🥕", 260, -260, 230).Moves(260, -150, .6f, 2.2f)]),
            ("fox hungry",
                "My nose finds lunch two streets away.",
                [Friend("fox", -300, Pose.Nose, .97f), Pic("🍕", 440, -130, 260), Pic("smoke", 130, 20, 210).Turned(-70)]),
            ("bear yummy", "My tongue says sweet, sour, salty or bitter.",
                [Friend("bear", -480, Pose.Eat, .92f, holds: "🍭"), Pic("🍋", 80, -180, 220), Pic("🧂", 350, -180, 220), Pic("☕", 620, -180, 220)]),
            ("mouse scared", "I touch things in the dark. Soft … warm … cat!",
                [Flat("dark", 0, 0, 1920, 1080, "#0B1230BB", 0), Pic("sleeping-cat", 180, -200, 420), Friend("mouse", -230, Pose.Point, 1.25f)]),
        ];
        (string Line, string Answer, Node[] Seen)[] asked =
        [
            ("Who tells us that there's pizza, before we see it?", "nose",
                [Friend("fox", -330, Pose.Nose, .97f), Pic("smoke", 60, 20, 240).Turned(-80), Pic("🚪", 400, -90, 520)]),
            ("The lemon is yellow. But who says \"sour\"?", "tongue",
                [Friend("panda", -260, Pose.Eat, .95f, holds: "🍋").Feels(Feeling.Sour), Pic("🍋", 320, -150, 380)]),
            ("It's dark. How does Mouse find the door?", "hand",
                [Flat("dark", 0, 0, 1920, 1080, "#0B1230BB", 0), Pic("🚪", 480, -90, 500), Friend("mouse", -120, Pose.Point, 1.25f).Walks(200, 1)]),
            ("The phone rings in another room.", "ear",
                [
                    Friend("jun", -560, Pose.Read, .97f),
                    Pic("🚪", -60, -90, 520),
                    Pic("☎️", 420, -190, 260).Turns(10, .3f, .2f).Turns(-10, .6f, .2f).Turns(10, .9f, .2f).Turns(0, 1.2f, .2f),
                ]),
            ("Which sense needs light?", "eye",
                [Flat("dark", 0, 0, 1920, 1080, "#0B1230BB", 0), Friend("pip", -240, Pose.Think, 1.2f), Pic("🔦", 280, -130, 380)]),
        ];
        // With five told lines introSectionCount is 4, which is the number of the last of them
        // counted from 0. The answers are names from senses, and the panels below get those same
        // names, so a new question needs one of the five.
        var part = new C11_L14_V2 { introSectionCount = told.Length - 1, answerList = [.. asked.Select(a => a.Answer)], rightAudio = "fx:right" };
        Tell(part, [.. told.Select(t => (t.Who, t.Line)), .. asked.Select(a => ("owl", a.Line))]);
        // One x for each panel. The 5 has to grow with senses, because at[i] is read for all of
        // them below.
        float[] at = [.. SideBySide(5, 250)];
        // The panels come after the part because a tap calls its buttonCallBack. They carry the
        // mark for right and the sign for wrong from the start, and are kept in m_TabList in the
        // order of senses.
        part.m_TabList = [.. senses.Select((s, i) => Panel(s.Name,
            at[i],
            385, 220, 220, Color.White,
            RightMark(220, 220),
            Pic(s.Picture, 0, 0, 170),
            WrongSign(130)).Calls(part.buttonCallBack))];
        // An empty group without size in the middle of the stage: it has a place but no picture,
        // and the part keeps it as pos.
        part.pos = Group("near", 0, 0, 0, 0);
        var room = new Node("room")
        {
            With =
            {
                Painting("🌻", -790),
                Painting("🏔️", 800),
                Shots.ByLine(0, [.. told.Select(t => t.Seen), .. asked.Select(a => a.Seen)]),
                Group("tabs", 0, 0, 0, 0, part.m_TabList),
            },
        }.Fill();
        // It is small at first, and as large as the stage when one has come near.
        room.Zoom = 1 / (1 + C11_L14_V2.Near);
        // The mark goes in beside the room and not inside it, so the room's Zoom doesn't touch it.
        return On(Place.Museum, Scene(part, room, part.pos));

        // The canvas is 50 smaller than the frame both ways, which leaves 25 of gold all around.
        static Node Painting(Sprite of, float x) => Panel("frame",
            x, 90, 250, 290, "#F2C14E",
            Flat("canvas", 0, 0, 200, 240, "#DDF1FF", 10),
            Pic(of, 0, 0, 180));
    }

    /// <summary>
    /// Two stages with the same five senses. The local method Stage lays out both, so they differ
    /// in part, place, host, lines and things alone.
    /// </summary>
    public Node V3()
    {
        (string Name, Sprite Picture)[] senses = [("eye", "👁️"), ("ear", "👂🏻"), ("nose", "👃🏻"), ("tongue", "👅"), ("hand", "✋🏻")];
        // The sentence is written twice, once to be shown and once to be spoken, so a change has
        // to be made in both.
        var first = new C11_L14_V3_Next { RightText = "Five things, five senses!", rightAudio = Spoken("Five things, five senses!") };
        // This part has another type than the first. Stage can take both because it asks for an
        // IntroDragPart.
        var second = new C11_L14_V3
        {
            RightText = "Thank you. Please take the sock away!",
            rightAudio = Spoken("Thank you. Please take the sock away!"),
        };
        // A stage has five things, and each of the five senses appears once among them. The things
        // stand in another order than the senses, so most cards don't lie under their own panel;
        // the ones for ear and hand do. The lines name no thing, so they fit whichever card is
        // moved first.
        return InStages(
            Stage(first, Place.Kitchen, "owl", Friend("owl", -760, Pose.Hold, .95f, holds: "🍽️"),
                ["Which sense knows it best?", "Good! And the next one?", "You know your senses.", "Two more things!", "And the last one?"],
                ("lemon", "🍋", "tongue", "sour"),
                ("bell", "🔔", "ear", "loud"),
                ("rainbow", "🌈", "eye", "colourful"),
                ("rose", "🌹", "nose", "sweet"),
                ("ice", "🧊", "hand", "cold")),
            Stage(second, Place.Garden, "fox", Friend("fox", -760, Pose.Carry, .95f, holds: "sack"),
                ["I've found some more!", "Right! Here you are.", "Be careful, that's alive!", "Don't drop it!", "Only one is left."],
                ("coffee", "☕", "tongue", "bitter"),
                ("snoring bear", Doing("bear", Pose.SleepInBed), "ear", "terrible"),
                ("star", "⭐", "eye", "bright"),
                ("old sock", "🧦", "nose", "awful"), ("honey", "🍯", "hand", "sticky")));

        // Fills the part and then builds the stage around it. It takes senses from V3 and pairs it
        // with things by the name of the sense, not by position.
        Node Stage(IntroDragPart part,
            Place place, string who, Node host,
            string[] lines,
            params (string Name, Sprite Picture, string Sense, string Word)[] things)
        {
            // The host's name serves as the part's voice and below as the asker of its lines.
            part.voice = who;
            // Five lines for five things. They are used in this order, as "Only one is left." fits
            // nowhere but at the end.
            part.problems = [.. lines.Select(line => who.Asks(line, ""))];
            // Panels are 265 wide and stand 285 apart, which leaves 20 between them. The 5 must
            // match the number of senses and of things.
            float[] at = [.. SideBySide(5, 285)];
            // The cards come after the panels, so a card lies over a panel when it is dragged
            // there. Panels and cards are moved 195 to the right to leave room for the host at
            // -760.
            return On(place, Scene(part, Group("excercise", 0, 0, World.Width, World.Height,
            [
                host,
                .. senses.Select((s, i) =>
                {
                    // Finds the thing for this sense and counts it from 1. In the first stage
                    // "eye" finds the rainbow at index 2, so its slot takes type 3. Without a
                    // thing for a sense First throws, and of two things for the same sense the
                    // second would get no slot.
                    var (thing, type) = things.Index().Select(t => (t.Item, t.Index + 1)).First(t => t.Item.Sense == s.Name);
                    // The panel shows the sense alone at first. The thing and its word are wrapped
                    // in Later, since seeing the lemon beside the tongue from the start would give
                    // the answer away.
                    return Panel(s.Name, 195 + at[i], 140, 265, 400, Color.White,
                        new Slot { acceptedItemType = (Item.ItemType)type },
                        Pic(s.Picture, 0, 80, 190),
                        Later("text", Group("", 0, 0, 265, 400,
                            new PopUp(),
                            Pic(thing.Picture, 70, -20, 110),
                            Flat("sign", 0, -135, 245, 90, "#FFE9A8", 30),
                            Text(thing.Word, 56, 0, -135, 235, weight: 800))));
                }),
                .. things.Select((t, i) => PlacedItems.Card<C11_L14_V3_Item>(t.Name, t.Picture, i, 195 + at[i], -215, 215)),
            ])));
        }
    }

    /// <summary>
    /// Six things with a shadow and a card each, and six riddles about them in a different order.
    /// The name of the thing joins the two lists.
    /// </summary>
    public Node V4()
    {
        (string Name, Sprite Picture)[] things =
            [("egg", "🥚"), ("stone", "🪨"), ("honey", "🍯"), ("coffee", "☕"), ("feather", "🪶"), ("soap", "🧼")];
        (string Line, string Answer, string Hint)[] asked =
        [
            ("It feels rough, and it's heavy.", "stone", "Rough is like Grandpa's chin."),
            ("It feels smooth, and it breaks.", "egg", "Careful: one fall, and it's an omelette!"),
            ("Your fingers stay together! What's so sticky?", "honey", "Bees make it."),
            ("It tastes bitter, but Dad loves it.", "coffee", "He drinks it in the morning."),
            ("It's so light that you can hardly feel it.", "feather", "Pip has lost it."),
            ("It smells sweet, but please don't eat it!", "soap", "You find it in the bathroom."),
        ];
        // Gives the index in things, and -1 for a name that isn't there. With the + 1 below, a
        // misspelt answer would quietly become type 0 instead of throwing.
        int Number(string name) => Array.FindIndex(things, t => t.Name == name);
        // Both lists come from asked, so riddle and answer share a position. The types count from
        // 1 in the order of things: stone is at index 1 and becomes 2, and the whole list is 2, 1,
        // 3, 4, 5, 6.
        var part = new C11_L14_V4
        {
            isDefaultWrongAudio = false,
            answerTypeList = [.. asked.Select(a => (Item.ItemType)(Number(a.Answer) + 1))],
            problems = [.. asked.Select(a => Ask(a.Line, a.Answer, a.Hint))],
        };
        // Cards of 215 stand 235 apart, which leaves 20 between them. The 6 has to match the
        // number of things.
        float[] at = [.. SideBySide(6, 235)];
        // The shadows are mixed by (i * 5 + 2) % 6, which puts things 0 to 5 at places 2, 1, 0, 5,
        // 4, 3. No place comes twice, because 5 and 6 have no common factor; with 2 or 3 instead
        // of 5, shadows would fall on each other. If a thing is added, both numbers need another
        // look. The back and the board come first to lie behind the shadows.
        return On(Place.Kitchen, Scene(part, Group("excercise", 0, 0, World.Width, World.Height,
        [
            Host(Pose.PointUp),
            Flat("back", 195, 190, 1440, 330, "#FFF1D6", 40),
            Flat("board", 195, 50, 1480, 36, "#A9704A", 14),
            .. things.Select((t, i) => PlacedItems.Shadow(t.Name, t.Picture, i, 195 + at[(i * 5 + 2) % 6], 170, 210)),
            .. things.Select((t, i) => PlacedItems.Card<C11_L14_V4_Item>(t.Name, t.Picture, i, 195 + at[i], -200, 215)),
        ])));
    }

    /// <summary>
    /// The talk comes first, then what can be found, then the questions. An answer has to be the
    /// name of a Findable, and the guesses in the talk run in the order of the questions. The
    /// friends in the talk are drawn apart from the Findables, so changing one leaves the other as
    /// it is.
    /// </summary>
    public Node V5() => new C11_L14_V5().Asks(
        [
            ("panda happy", "Let me touch your ears! I'll know you all.",
                Page(Place.Forest,
                    Guesser("panda", -300, Pose.Point, 1.3f),
                    Friend("rabbit", 140, Pose.Stand, 1.2f),
                    Friend("bear", 560, Pose.Mouth, 1.1f))),
            ("panda", "Long ears, soft nose … Rabbit!",
                Page(Place.Forest, Guesser("panda", -200, Pose.Point, 1.4f), Friend("rabbit", 250, Pose.Laugh, 1.35f))),
            ("panda", "Something small and smooth, and a wet foot … Snail!",
                Page(Place.Forest, Pic("🪨", 190, -240, 400), Guesser("panda", -170, Pose.Point, 1.4f), Friend("snail", 190, size: 1, y: -100))),
            ("panda", "Sticky fingers! Who has been at the honey?",
                Page(Place.Forest, Guesser("panda", -230, Pose.Point, 1.35f), Friend("bear", 280, Pose.Eat, 1.25f, holds: "🍯"))),
            ("panda", "Rough and very tall. Is it Dad?",
                Page(Place.Forest, Pic("🌳", 210, 90, 880), Guesser("panda", -60, Pose.Cheer, 1.3f), Friend("rabbit", -620, Pose.Laugh, 1.1f))),
        ],
        [],
        [
            Findable("rabbit", Doing("rabbit", Pose.Wave), -620, -110, 470),
            Findable("snail", "🐌", -190, -210, 300),
            Findable("bear", Doing("bear", Pose.Eat, "🍯"), 240, -100, 500),
            Findable("tree", "🌳", 690, 10, 700),
        ],
        ("Who can't hide her ears?", "rabbit", "Right! They're longer than her arms.", ""),
        ("Who carries a smooth house?", "snail", "Knock, knock!", ""),
        ("Who had honey for breakfast?", "bear", "And for lunch, and for dinner.", ""),
        ("Who is rough and didn't say a word?", "tree", "It was a very friendly tree.", ""));

    /// <summary>
    /// An answer has to be a name from the list of pictures. Names and constants are written side
    /// by side: the first is what the question looks for, the second is the picture. Both lists
    /// have the same order here, with one question for each picture.
    /// </summary>
    public Node V6() => Asking.InLights(new(Place.Garden), null,
        [("smell", Smell), ("touch", Touch), ("blindfold", Blindfold), ("bitter", Bitter), ("sense", Sense)],
        ("Fox closes his eyes and puts his nose into a rose.", "smell", "And a bee says: excuse me!"),
        ("One finger, very gently. What's Mouse doing?", "touch", "Touch her gently, Snail is shy."),
        ("Panda can't see anything. What's he wearing?", "blindfold", "Take off the blindfold, Panda! That's a tree!"),
        ("Bear drank Dad's cup. How was it?", "bitter", "Coffee tastes bitter without sugar."),
        ("Seeing is one. Hearing is one. What are they?", "sense", "You've got five of them."));

    /// <summary>
    /// The strings are small stage directions: the speaker with a mood, a pose and something to
    /// point at, and after the line what the others do. The compiler can't check them. The box has
    /// to come with the first line, because Rabbit points at it and smells at it later, and the
    /// last line takes it away and brings the jam.
    /// </summary>
    public Node V7() => Dialogue(
        ("zarir happy", "Here's a blindfold. Put your hand in!", "📦 size 1.3"),
        ("rabbit scared point at 📦", "It's cold and sticky … Iiih! Is it a monster?"),
        ("zarir shout", "Maybe it's a monster's tongue!", "rabbit scared jump"),
        ("rabbit nose at 📦", "Does it smell? … Strawberry?"),
        ("rabbit yummy eat", "It tastes like jam!", "zarir worried"),
        ("zarir sad", "That was my breakfast.", "📦 goes, jam, rabbit shy mouth"));

    /// <summary>
    /// The last string of an entry holds two letters that don't occur in its word: no a or e in
    /// rough, no a or i in smell, no e or k in touch. A new word should keep to this, or a letter
    /// that is meant not to fit would fit.
    /// </summary>
    public Node V8() => Asking.Coloured(SpellThem(
        (new("rough", Rough, "Rough! Ouch, says the hand.", "Grandpa's chin feels like this."), "ae"),
        (new("smell", Smell, "Smell! And what's for dinner?", "What does your nose do?"), "ai"),
        (new("touch", Touch, "Touch! Tickle, tickle.", "What do your fingers do?"), "ek")), "#F2C27E", "#7A4A2B");

    /// <summary>
    /// Ten questions for eight cards: "sticky" and "rough" come twice, the other six once. An
    /// answer must be the name of a card, and so the two questions for one card need different
    /// hints. The pictures are the ones from Paint, where the blindfold card already wears the
    /// scarf.
    /// </summary>
    public Node V9() => ClosingCards(Staging.Picnic, Grows.Cake,
        [
            ("sense", Sense),
            ("smell", Smell),
            ("touch", Touch),
            ("bitter", Bitter),
            ("smooth", Smooth),
            ("rough", Rough),
            ("sticky", Sticky),
            ("blindfold", Blindfold),
        ],
        ("How did the coffee taste? Bear wants his honey back!", "bitter"),
        ("An egg feels like this, and so does a window.", "smooth"),
        ("Grandpa hasn't shaved. How does he feel?", "rough"),
        ("Jam on your fingers! Don't shake hands now.", "sticky"),
        ("With it on, Fox called the soup mud.", "blindfold"),
        ("You can do it with a rose, but not with a song.", "smell"),
        ("\"Please don't!\" says the museum. You may only look.", "touch"),
        ("We've got five: one in the nose, one in the ears …", "sense"),
        ("Lick a stamp. What is it now?", "sticky"),
        ("A stone from the mountain hurts bare feet.", "rough"))
        .Ends("grandma", "And how does this taste? There's no mud in it!");
}
