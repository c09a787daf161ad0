/*
 * Builds the playable scenes of one lesson about the ant and the cricket, each V method returning
 * a complete Node. Paint runs when the module loads and registers pictures under the names held in
 * the constants; the scenes fetch them by those names, so painter and user must agree on the
 * string. Ant and Cricket turn the figures pip and fox into their roles, while Stage, Scenery and
 * Snow give them surroundings. V2, V5, V7 and V8 each keep one array of tuples and cut the part's
 * parallel lists from it, so one index means the same question in all of them. V5 and V8 must call
 * TakeWords before they put their scene together.
 */
using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>The friends play the ant and the cricket. The ant's house is so quiet without him that he gets soup, a blanket and a stage.</summary>
public sealed class C8_L07 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The ant and the cricket", "🐜");

    /// <summary>
    /// Entry i belongs to the scene V(i + 1), as does entry i of Hosts: the first is the theatre of
    /// V1, the fifth the kitchen of V5. Keep both lists at eight and in step when a scene is added
    /// or moved.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Theatre,
        Place.Hills,
        Place.Farm,
        Place.Room,
        Place.Kitchen,
        Place.Farm,
        Place.Snow,
        Place.Snow,
    ];

    /// <summary>
    /// Same order as Places: the fifth, mum, is the one who stands in the kitchen of V5.
    /// </summary>
    public override string[] Hosts => ["owl", "owl", "mei", "owl", "mum", "fox", "pip", "mouse"];

    /// <summary>
    /// Keys under which Paint registers its pictures. Seen differs from the others: it is a prefix,
    /// and what follows it picks the picture, so "seen corn" reaches the painter as "corn".
    /// </summary>
    const string
        Feelers = "feelers",
        Worked = "the ant worked",
        Sang = "the cricket sang",
        Slept = "the cricket slept",
        Gave = "the ant gave",
        Said = "Owl said",
        Lazy = "lazy Bear",
        Seen = "seen";

#pragma warning disable CA2255
    /// <summary>
    /// The runtime calls this once, before other code of the module runs, so the names are
    /// registered before a scene asks for one. The attribute demands a static method without
    /// parameters that returns nothing and is at least internal.
    /// </summary>
    [ModuleInitializer]
#pragma warning restore CA2255
    internal static void Paint()
    {
        // Side runs through -1 and 1 and mirrors one feeler into two. The numbers hang together: a
        // pill 300 long, turned by 24 degrees, ends 150 × sin 24 ≈ 61 to the side of its middle
        // and 137 above it, at 171 and 47, which lies under the round tip at 172 and 60. Change
        // the tilt or the length, and the tip must move along.
        Sprite.Paint(Feelers, 512, () => Group("", 0, 0, 600, 600, new[] { -1f, 1 }.SelectMany(side => new[]
        {
            Tilted(Pill("feeler", side * 110, -90, 26, 300, "#3B2A33"), -side * 24),
            Pill("tip", side * 172, 60, 84, 84, "#3B2A33"),
        })));
        // The box is 600 high around its middle, so its lower edge is at -300 and -290 stands the
        // figure just inside it. The default Ground is meant for a whole page and not for this
        // box.
        Sprite.Paint(Worked, 512, () => Group("", 0, 0, 600, 600, Ant(0, Pose.Carry, 1.02f, "🌽", -290)));
        // With y given by name, the cricket's hands stay empty, since holds keeps its default of
        // null.
        Sprite.Paint(Sang, 512, () => Group("", 0, 0, 600, 600, Cricket(0, Pose.Sing, .88f, y: -290)));
        // In this pose Cricket leaves the feelers off.
        Sprite.Paint(Slept, 512, () => Group("", 0, 0, 600, 600, Cricket(0, Pose.SleepInBed, .95f, y: -230)));
        // Both figures are shrunk and moved 150 and 155 from the middle to share one square. The
        // bowl is already in the ant's hands.
        Sprite.Paint(Gave, 512, () => Group("", 0, 0, 600, 600,
            Cricket(-150, Pose.Stand, .8f, y: -290),
            Ant(155, Pose.Hold, .95f, "🥣", -290)));
        Sprite.Paint(Said, 512, () => Group("", 0, 0, 600, 600,
            Friend("owl", -70, Pose.Read, 1.05f, -290),
            Pic("💬", 190, 200, 210)));
        // Later pieces lie over earlier ones: the bear comes after the hammock he lies in, and the
        // web after the spade it hangs on. Tilted by -66 degrees, a standing figure passes for a
        // lying one.
        Sprite.Paint(Lazy, 512, () => Group("", 0, 0, 600, 600,
            Pic("hammock", -20, -60, 590),
            Tilted(Friend("bear", -20, Pose.Stand, .62f, -160).Feels(Feeling.Asleep), -66),
            Pic("spade", 240, -130, 230),
            Pic("🕸️", 240, -150, 170)));
        // What is asked about, without its word.
        Sprite.Paint(Seen, 512, about => about switch
        {
            "until dark" => Scenery("#4B4F8F", Friend("dad", 0, Pose.Dig, .76f, -250), Pic("⭐", 190, 220, 110)),
            "shower" => Scenery("#CFF1FF", Friend("grandma", 0, Pose.Shout, .84f, -260), Pic("🚿", -130, 210, 200)),
            "homework" => Scenery("#FFE9C2", Friend("jun", 0, Pose.Write, 1.15f, -290).Feels(Feeling.Asleep), Pic("📖", 0, -170, 300)),
            "cake" => Scenery("#FFD9E6", Friend("mei", -150, Pose.Stand, .9f, -270), Friend("mouse", 160, Pose.Hold, 1.15f, -270, "🎂")),
            "cards" => Scenery("#E2D6FF", Friend("zarir", 0, Pose.Mouth, 1.05f, -270), Pic("🃏", 200, -160, 150)),
            "hammock" => Scenery("#D5F2C4", Pic(Lazy, 0, 0, 560), Pic("🪺", -170, 100, 110)),
            "frogs" => Scenery("#3A4780", Pic("🌙", 190, 210, 130), Pic("🐸", -170, -110, 210), Pic("🐸", 170, -110, 210), Pic("🐸", 0, -40, 240)),
            "matchbox" => Scenery("#FFF1C9", Pic("🐌", 10, 0, 330), Pic("open-box", 0, -140, 420)),
            "bowl" => Scenery("#FFE3B8", Ant(0, Pose.Hold, 1.02f, "🥣", -285)),
            "door" => Scenery("#DDEBFF", Ant(-60, Pose.Shout, 1.02f, null, -285), Pic("🚪", 200, -40, 330)),
            "earth" => Scenery("#D5F2C4", Friend("pip", 0, Pose.Dig, 1.2f, -290).Feels(Feeling.Tired)),
            "noon" => Scenery("#BFE8FF", Friend("owl", 0, Pose.Stand, 1.1f, -290).Feels(Feeling.Asleep), Pic("☀️", 200, 210, 170)),
            "last piece" => Scenery("#FFD9E6", Friend("grandma", -70, Pose.Stand, .95f, -270), Pic("🍰", 180, -130, 200)),
            "corn" => Scenery("#FFF1A8", Ant(0, Pose.Stand, 1.02f, null, -285), Pic("☀️", 200, 210, 170)),
            "guitar" => Scenery("#D5F2C4", Cricket(0, Pose.PlayTheGuitar, .88f, y: -285)),
            "leaf" => Scenery("#FFDDB5", Pic("🍂", 0, 0, 470), Pic("🦗", 0, -130, 260)),
            _ => null,
        });
    }

    /// <summary>
    /// The sky goes first so that it stays behind the rest. At 590 in a box of 600 it leaves a rim
    /// of 5 on each side.
    /// </summary>
    static Node Scenery(Color sky, params IEnumerable<Node> with) => Group("", 0, 0, 600, 600, [Flat("sky", 0, 0, 590, 590, sky, 60), .. with]);

    /// <summary>
    /// Changes the node it is given and hands the same one back, so the call can stand inside a
    /// list of pieces. The angle is set, not added: a second call replaces the first. Positive
    /// angles turn to the left, as the left feeler with its 24 shows.
    /// </summary>
    static Node Tilted(Node thing, float angle)
    {
        thing.Angle = angle;
        return thing;
    }

    /// <summary>
    /// Pip becomes the ant only through the feelers put on the face. A plain Friend("pip"), as on
    /// the first page of V1, has none. Whatever is passed as holds goes on to Friend unchanged.
    /// </summary>
    static Node Ant(float x, Pose pose = Pose.Stand, float size = 1.3f, Sprite? holds = null, float y = Ground) =>
        Friend("pip", x, pose, size, y, holds).OnFace(Pic(Feelers, 0, 0, 0), -.63f, .6f);

    // Who lies has the feelers in the pillow.
    static Node Cricket(float x, Pose pose = Pose.Stand, float size = 1.15f, Sprite? holds = null, float y = Ground)
    {
        // Clothes are put on before the pose is looked at, so the sleeping cricket wears his
        // green, too.
        var fox = Friend("fox", x, pose, size, y, holds).Dressed("#6CCB5F", "#3F8B45");
        // Only Lie and SleepInBed go without feelers. It is the pose that counts and not the
        // feeling: the cricket who sleeps standing in the pumpkin of V2 keeps his.
        return pose is Pose.Lie or Pose.SleepInBed ? fox : fox.OnFace(Pic(Feelers, 0, 0, 0), -.6f, .55f);
    }

    // The tale is played on a stage, so a painted meadow hangs behind everybody.
    static Node Stage(Color sky, params IEnumerable<IPiece?> with) => Page(Place.Theatre,
    [
        Flat("painted sky", 0, 90, 1330, 640, sky, 30),
        Flat("painted grass", 0, -170, 1330, 130, sky == "#DCEBFA" ? "#F6FBFF" : "#8BD46A", 30),
        .. with,
    ]);

    /// <summary>
    /// Twelve flakes, 112 apart from -620 to 612, each drifting 20 to the right as it falls. i % 4
    /// gives starts of 0, .4, .8 and 1.2, so neighbours don't fall in one line; the last lands at
    /// 1.2 + 2.6 = 3.8. This is a lazy query, so each page that spreads it gets nodes of its own.
    /// </summary>
    static IEnumerable<Node> Snow() => Enumerable.Range(0, 12).Select(i => Pic("❄️", -620 + i * 112, 460, 70).Moves(-600 + i * 112, -290, i % 4 * .4f, 2.6f));

    /// <summary>
    /// Stage compares its sky with the literal "#DCEBFA" to choose white ground instead of green.
    /// Whoever changes winter here must change it there as well, or the snowy pages stand on a
    /// summer meadow.
    /// </summary>
    static readonly Color summer = "#BFE8FF", autumn = "#FFDDB5", winter = "#DCEBFA";

    /// <summary>
    /// Each entry pairs the spoken lines with their page, and a speaker's name may carry a mood, as
    /// in "pip angry". Movements that belong together share their numbers: pip and the corn above
    /// him go from -330 to 230 with the same delay and length, so he seems to carry it. The first
    /// leaf flies off at 1.2 and needs 1, and the next one starts at 2.2, when the cricket lies
    /// bare. The nine ants all travel 1340 to the left in the same time and so keep their distance.
    /// </summary>
    public Node V1() => Story(
        ([("owl", "The ant worked all summer.")],
            Stage(summer,
                Friend("owl", -760, Pose.Read, 1.05f),
                Pic("☀️", 480, 280, 190),
                Friend("pip", -330, Pose.Cheer, 1.05f).Feels(Feeling.Effort).Moves(230, Ground, .3f, 2.2f),
                Tilted(Pic("🌽", -330, 230, 430), -50).Moves(230, 230, .3f, 2.2f))),
        ([("owl", "The cricket sang all day.")],
            Stage(summer,
                Friend("owl", -760, Pose.Read, 1.05f),
                Cricket(-80, Pose.PlayTheGuitar, 1.2f),
                Pic("🌽", 330, -160, 330).Rocks(14),
                Pic("🌽", 560, -160, 330).Rocks(-14))),
        ([("pip angry", "You are lazy! Carry something!"), ("owl", "That's what the ant said.")],
            Stage(summer,
                Friend("owl", -760, Pose.Read, 1.05f),
                Ant(-230, Pose.Point, 1.35f).Feels(Feeling.Angry),
                Cricket(330, Pose.PlayTheGuitar, 1.2f))),
        ([("fox surprised", "Lazy? I sing for your feet!")],
            Stage(summer,
            [
                .. Enumerable.Range(0, 9).Select(i => Pic("🐜", 700 + i * 120, -285, 130).Moves(-640 + i * 120, -285, 0, 3.2f)),
                Ant(-330, Pose.Stand, 1.35f).Feels(Feeling.Surprised),
                Cricket(360, Pose.PlayTheGuitar, 1.25f),
            ])),
        ([("owl", "In autumn he slept under a leaf.")],
            Stage(autumn,
                Friend("owl", -760, Pose.Read, 1.05f),
                Cricket(80, Pose.Lie, 1.2f).Feels(Feeling.Asleep),
                Pic("🍂", 60, -130, 470).Moves(1100, 260, 1.2f, 1).Turns(200, 1.2f, 1),
                Pic("🍁", -350, -330, 430).Moves(60, -130, 2.2f, .7f))),
        ([("owl", "Then it snowed.")],
            Stage(winter,
            [
                Friend("owl", -760, Pose.Read, 1.05f),
                Cricket(120, Pose.PlayTheGuitar, 1.15f).Feels(Feeling.Scared),
                Flat("ice", 120, -90, 560, 620, "#9AD6F5A0", 60),
                Flat("gleam", -60, 30, 40, 280, "#FFFFFFB0", 20),
                .. Snow(),
            ])),
        ([("fox hungry", "Do you have a little corn for me?")],
            Stage(winter,
                Cricket(-300, Pose.Knock, 1.2f).Feels(Feeling.Hungry),
                Pic("🚪", 230, -40, 640),
                Pic("❄️", -520, 260, 90),
                Pic("❄️", 520, 200, 90))),
        ([("pip", "It's you, at last! It's so quiet here.")],
            Stage("#FFE9C2",
            [
                Cricket(-560, Pose.Stand, 1.1f).Feels(Feeling.Surprised),
                Ant(-230, Pose.OpenADoor, 1.3f),
                .. InRows(15, 5, 125, 125, 330, -150).Select(at => Pic("🐜", at.X, at.Y, 115)),
            ])),
        ([("pip shy", "I said \"lazy\", and I'm sorry."), ("pip happy", "Come in and sing for us!")],
            Stage("#FFE9C2", Cricket(-300, Pose.Cheer, 1.2f), Ant(260, Pose.Hold, 1.4f, "🥣"))),
        ([("owl", "So he sang, and they danced, and the whole house jumped.")],
            Page(Place.Theatre,
            [
                Group("house", 0, -40, 1200, 720,
                    Flat("wall", 0, -20, 1180, 600, "#FFE9C2", 30),
                    Flat("roof", 0, 300, 1300, 100, Color.Red, 40),
                    Cricket(-230, Pose.Sing, 1, y: -300),
                    Ant(100, Pose.Dance, 1.1f, y: -300),
                    Pic("🐜", 320, -210, 150),
                    Pic("🐜", 460, -210, 150)).Moves(0,
                    20,
                    .3f,
                    .25f).Moves(0,
                    -40,
                    .6f,
                    .2f).Moves(0,
                    20,
                    1,
                    .25f).Moves(0,
                    -40,
                    1.3f,
                    .2f).Moves(0,
                    20,
                    1.7f,
                    .25f).Moves(0,
                    -40,
                    2,
                    .2f),
                Friend("owl", -790, Pose.Read),
            ])),
        ([("owl tired", "The end. May I come in, too?")],
            Stage(winter,
                Friend("owl", 0, Pose.Read, 1.25f).Feels(Feeling.Worried),
                Pill("shade", 0, -275, 860, 360, "#BFD9EE"),
                Pill("shade", -210, -185, 350, 250, "#BFD9EE"),
                Pill("shade", 220, -195, 350, 240, "#BFD9EE"),
                Pill("snow", 0, -285, 820, 350, Color.White),
                Pill("snow", -205, -200, 320, 230, Color.White),
                Pill("snow", 215, -210, 320, 220, Color.White),
                Pill("shade", 0, 245, 270, 100, "#BFD9EE"),
                Pill("on her head", 0, 252, 250, 90, Color.White))));

    /// <summary>
    /// The tale is told first and asked about afterwards. Each line stands beside its page, so
    /// text, voice and picture are cut from one array and can't slip against each other when a page
    /// is added or moved.
    /// </summary>
    public Node V2()
    {
        (string Line, Node Page)[] year =
        [
            ("In spring the cricket sang for the flowers. They opened.",
                Page(Place.Hills,
                [
                    Cricket(-420, Pose.Sing, 1.25f),
                    .. Enumerable.Range(0, 5).Select(i => Pic("🌷", 20 + i * 180, -210, 250).Comes(.4f + i * .5f)),
                ])),
            ("In summer he worked, too. He carried one corn!",
                Page(Place.Farm, Cricket(-500, Pose.Carry, 1.25f, "🌽").Feels(Feeling.Tired).Walks(60, .2f), Pic("☀️", 560, 330, 220))),
            ("\"Well done,\" said the ant, and gave him a medal.",
                Page(Place.Farm,
                    Cricket(330, Pose.Cheer, 1.25f).Feels(Feeling.Proud),
                    Pic("🥇", 330, -110, 230).Comes(1.4f),
                    Ant(-330, Pose.Clap, 1.4f))),
            ("In autumn he slept in a pumpkin.",
                Page(
                    new Backdrop(Place.Hills, Mood.Evening),
                    Cricket(60, Pose.Stand, 1.1f, y: -230).Feels(Feeling.Asleep),
                    Pic("🎃", 60, -160, 600),
                    Pic("🔔", -330, -60, 130))),
            ("In winter he was never cold again.",
                Page(Place.LivingRoom,
                [
                    .. InRows(16, 8, 210, 330, 0, 20).Select(at => Pic("🐜", at.X, at.Y, 190)),
                    Cricket(0, Pose.SleepInBed, 1.1f).Feels(Feeling.Asleep),
                ])),
        ];
        // The word in brackets becomes the gap, and the second text holds the wrong words, parted
        // by commas. These sentences tell the tale in other words. Their position is the question
        // number that the part's lists are read with.
        Sentence[] asked =
        [
            new("The cricket [sang] to the tulips.",
                "worked, slept",
                Page(Place.Hills, Cricket(-300, Pose.Stand, 1.5f), Pic("🌷", 220, -150, 380), Pic("🌷", 560, -150, 380))),
            new("He [worked] for five minutes.", "gave, said",
                Page(Place.Farm, Cricket(0, Pose.Carry, 1.6f, "🌽").Feels(Feeling.Tired), Pic("⏱️", 620, 210, 380))),
            new("The ant [gave] him a medal.", "slept, said",
                Page(Place.Farm, Pic("🥇", 0, 130, 560), Ant(-560, Pose.Point, 1.7f), Cricket(560, Pose.Stand, 1.4f))),
            new("He [slept] until the first snow.",
                "gave, said",
                Page(new Backdrop(Place.Hills, Mood.Night), Pic("🎃", 0, -40, 860), Pic("❄️", 600, 330, 170))),
            new("\"Come in,\" [said] the ant.", "slept, gave", Page(Place.Street, Ant(-260, Pose.OpenADoor, 1.8f), Cricket(560, Pose.Stand, 1.4f))),
            new("Nobody was [lazy] but Bear.", "early, green", Page(Place.Meadow, Pic("spade", 0, 0, 800), Pic("🕸️", 60, -60, 620))),
        ];
        // ToldCount of the part is the length of contentList, here five pages. Answer q is simply
        // q, because correctTextList and correctClipList follow the order of asked; DragRightItem
        // reads both at quizNum to show and say the whole sentence before the next question.
        var part = new C8_L07_V2
        {
            contentList = [.. year.Select(y => y.Line)],
            clipList = Spoken(year.Select(y => y.Line)),
            correctAnswerList = [.. Enumerable.Range(0, asked.Length)],
            correctTextList = [.. asked.Select(a => a.Whole)],
            correctClipList = Spoken(asked.Select(a => a.Whole)),
        };
        // The pages go in the order of contentList, and asked is the same array from which the
        // closing texts were taken.
        return GapTales.Of(part, Place.Hills, [.. year.Select(y => y.Page)], asked);
    }

    /// <summary>
    /// Each entry has the word, its painted picture, a sentence with the word in it and a second
    /// text that gets by without it. Keep the word out of that second text, since it would give the
    /// answer away. The pictures must be names that Paint has registered.
    /// </summary>
    public Node V3() => TellAndAsk(
    [
        new("worked", Worked, "The ant worked from six to six.", "Her hands were tired in the evening."),
        new("sang", Sang, "The cricket sang under the shower.", "It was wet and very loud. What did the cricket do?"),
        new("slept", Slept, "The cricket slept in my bed.", "Zzz … Hey, that's my pillow!"),
        new("gave", Gave, "The ant gave him her soup.", "Now his hands are warm, and hers are empty."),
        new("said", Said, "\"Thank you,\" said Owl.", "Two friendly words! What did Owl do with them?"),
        new("lazy", Lazy, "Bear is lazy even in his dreams.", "He wants to get up, but not this week."),
    ], Telling.Photos);

    /// <summary>
    /// The first word of each card is its key, and the middle text of each question below names the
    /// card that answers it: "It was his bed" leads to "leaf". A question needs a key from these
    /// twelve, spelled the same. Ant, sun, stove and moon have cards but no question. Neither a
    /// question nor its hint says the word that is looked for.
    /// </summary>
    public Node V4() => AskedGrids.Of(new C8_L07_V4(), Place.Room, "Do you remember the story? Here are its pictures.",
        [
            new("ant", "🐜", "The ant was small and strong.", Worked),
            new("corn", "🌽", "She had two hundred pieces of corn.", "🌽"),
            new("guitar", "🎸", "The cricket gave his guitar a name.", Sang),
            new("sun", "☀️", "It was hot, and she worked.", Worked),
            new("leaf", "🍂", "He slept under it.", "🦗"),
            new("wind", "🌬️", "\"That's mine!\" said the wind.", "🍂"),
            new("snow", "❄️", "It was cold, and he sang no more.", "🦗"),
            new("door", "🚪", "He knocked, and his nose was blue.", Doing("fox", Pose.Knock)),
            new("soup", "🥣", "It was corn soup, of course.", "🌽"),
            new("blanket", "towel", "The ants gave him a warm blanket.", "🐜"),
            new("stove", "🔥", "The fire sang, too.", "🎶"),
            new("moon", "🌙", "The moon looked in and clapped.", "👏"),
        ],
        ("It was his bed, and then it was gone.", "leaf", "It fell from a tree."),
        ("She had two hundred of them, all yellow.", "corn", "It grows in a field."),
        ("It was white on the roof and on Owl.", "snow", "It's cold."),
        ("It was hot and yellow, and it was in a bowl.", "soup", "You need a spoon."),
        ("It has strings. He called it Susan.", "guitar", "You play it."),
        ("It took his hat, his leaf and his song.", "wind", "You can't see it."),
        ("Knock, knock! \"Who's there?\"", "door", "You open it."),
        ("It was soft, and his cold feet were under it.", "blanket", "It lay on his bed."));

    /// <summary>
    /// The order here is the order of the cards from left to right. V5 and V8 spread them around
    /// 2.5, the middle of the indexes 0 to 5, and TakeWords gives 6 as the longest word, the length
    /// of "worked". Another word means looking at all three.
    /// </summary>
    static readonly string[] words = ["slept", "gave", "worked", "lazy", "sang", "said"];

    // Each word is a card, and the place for them has it, too.
    static void TakeWords(PictureDrags part, float width, Node gap)
    {
        // The identifier is the word itself, and so is the first half of each problem's
        // "worked,gap". Description and voice are the word as well, which is what ClickedRight
        // reads from the card when it was right.
        part.dragItems = [.. words.Select(w => new Card { _identifier = w, _rightdescription = w, _rightaudio = Spoken(w) })];
        // Built from the same array as dragItems, so card i and item i are the same word. Both
        // scenes have cards 122 high and differ only in width.
        part.dragItemList = [.. words.Select(w => DragCard(w, width, 122, longest: 6))];
        // The gap carries all six words as hidden pieces, each under its own name, so any card can
        // be shown as written there. The text is 20 narrower than the gap: 440 in the 460 of V5.
        PlacesFor(part, gap.With(words.Select(w => Later(w, Text(w, 78, 0, 0, gap.Width - 20, color: Color.Green.Darker(.3f), weight: 800)))));
    }

    /// <summary>
    /// Seen names a picture of the painter in Paint and must match one of its cases letter for
    /// letter, because the default case gives null. The dots in Line stand for the missing word. An
    /// answer may come back, as "sang" and "slept" do, so a card is not used up by its question.
    /// </summary>
    public Node V5()
    {
        (string Seen, string Line, string Answer)[] asked =
        [
            ("until dark", "He … until it was dark.", "worked"),
            ("shower", "She … so high that the mirror cracked.", "sang"),
            ("homework", "Jun … on page two.", "slept"),
            ("cake", "Mei … it to Mouse.", "gave"),
            ("cards", "\"I have four kings,\" he …", "said"),
            ("hammock", "He was too … to move.", "lazy"),
            ("frogs", "They … all night long.", "sang"),
            ("matchbox", "Snail … like a stone.", "slept"),
        ];
        // An empty frame: the part gets its Picture as question_img and its pictures from
        // img_sprite. It can't be touched, so it doesn't get in the way of the dragging.
        var photo = Group("photo", -170, 130, 530, 530, new Picture { Touchable = false });
        // Problem i and picture i come from the same entry. The first becomes "worked,gap", the
        // card and the place it belongs to, with the picture "seen until dark".
        var part = new C8_L07_V5
        {
            problems = [.. asked.Select(a => Ask(a.Line, $"{a.Answer},gap"))],
            question_img = photo.Get<Picture>(),
            img_sprite = [.. asked.Select(a => (Sprite)$"{Seen} {a.Seen}")],
        };
        // Must come before the scene below, which reads the cards and the place from the part.
        TakeWords(part, 270, Gap("gap", 460, 190).At(480, 130));
        // Six cards, 296 apart, have their middles from -740 to 740; with a width of 270 a space
        // of 26 is left between them. The panel comes before photo and gap because both lie on it.
        return On(Place.Kitchen, Scene(part,
            Friend("mum", -730, Pose.Point, 1.05f),
            Panel("card", 160, 130, 1280, 580, "#FFFDF5"),
            photo,
            part.slotItemList[0],
            Group("cards", 0, -250, 0, 0, part.dragItemList.Select((card, i) => Home(card, (i - 2.5f) * 296, 0)))));
    }

    /// <summary>
    /// Every line of the song has a page of its own, and the lines rhyme in pairs, so they are best
    /// changed two at a time. On the first page the ant walks 860, from -560 to 300, and the two
    /// small ones behind her move 840 and 830 in the same direction, so they stay in a file.
    /// </summary>
    public Node V6() => Song("fox,pip",
        ("The ant worked hard in the summer sun.",
            Page(Place.Farm,
                Pic("☀️", 600, 330, 240),
                Ant(-560, Pose.Carry, 1.4f, "🌽").Walks(300),
                Pic("🐜", -820, -270, 190).Moves(20, -270, 0, 2),
                Pic("🐜", -1020, -270, 190).Moves(-190, -270, 0, 2))),
        ("The cricket sang, and it was fun!",
            Page(Place.Farm,
                Cricket(-300, Pose.PlayTheGuitar, 1.3f),
                Pic("🌽", 240, -190, 330).Hops(),
                Pic("🌽", 520, -190, 330).Hops(.5f))),
        ("The snow came down, the night was long.",
            Page(new Backdrop(Place.Snow, Mood.Night),
            [
                Pic("🏠", 430, -30, 720),
                Flat("window", 517, 0, 120, 120, "#FFE27A", 20),
                Cricket(-380, Pose.Stand, 1.15f).Feels(Feeling.Sad),
                .. Snow(),
            ])),
        ("She gave him soup, he gave her a song.",
            Page(Place.LivingRoom, Ant(-330, Pose.Hold, 1.45f, "🥣"), Cricket(330, Pose.Sing, 1.3f))),
        ("\"Lazy?\" she said. \"Oh no, my dear!",
            Page(Place.LivingRoom,
                Ant(-330, Pose.Push, 1.4f).AtIt().FacingRight(),
                Pic("armchair", 60, -130, 480),
                Cricket(540, Pose.Stand, 1.25f).Feels(Feeling.Surprised))),
        ("We need a song like yours in here!\"",
            Page(Place.LivingRoom,
            [
                Cricket(0, Pose.PlayTheGuitar, 1.35f),
                Ant(-460, Pose.Dance, 1.4f),
                .. Enumerable.Range(0, 4).Select(i => Pic("🐜", 360 + i * 150, -250, 170).Hops(i * .2f)),
            ])));

    /// <summary>
    /// The first entry only opens the game: it has no picture and so nobody to catch. It still
    /// counts as entry 0 in items, order and shelter, which all share the index of asked.
    /// </summary>
    public Node V7()
    {
        (string Line, Sprite? Picture, Sprite? With)[] asked =
        [
            ("It's cold, and the singers are still outside. Bring them in!", null, null),
            ("The cricket sang here a minute ago. Where is he?", "🦗", "🎸"),
            ("The ladybird gave away her scarf.", "🐞", null),
            ("The bee slept on a snowball.", "🐝", "❄️"),
            ("\"I'm not lazy, I'm frozen,\" said the beetle.", "🪲", "🧊"),
            ("The ant worked even in the snow.", "🐜", "spade"),
            ("And there's a butterfly with a woolly hat!", "🦋", "woolly-hat"),
        ];
        // Says at which place the singer of each entry stands, so that they are not called in the
        // order in which they stand. Entry 1, the cricket, gets places[4], and entry 2, the
        // ladybird, places[1]. Place 0 falls to the entry without a singer and is free for the
        // snowman; keep the 0 in front, or he shares his place with a singer.
        int[] order = [0, 4, 1, 6, 2, 5, 3];
        Vector2[] places = [.. InRows(7, 4, 300, 330, -340, 60)];
        // Created before its items, because NetGames.Small needs the part for each singer.
        var part = new C8_L07_V7 { _rightAudio = Spoken("In you come!"), _wrongAudio = Spoken("Not yet. Listen again!") };
        // Without a picture _item stays null, and order[i] isn't looked at. The text is both shown
        // and spoken.
        part.items = [.. asked.Select((a, i) => new CatchItem
        {
            _text = a.Line,
            _audio = Spoken(a.Line),
            _item = a.Picture is null ? null : NetGames.Small(part, a.Picture, places[order[i]], a.With),
        })];
        // One hidden picture per entry, so child i belongs to item i; the fire fills in for entry
        // 0, which has no singer. (i + 2) % 3 counts columns: entries 1, 2 and 3 give 0, 1 and 2,
        // at -130, 0 and 130, and entries 4 to 6 do the same 140 lower.
        part.shelter = Group("by the stove", 700, -10, 0, 0,
            asked.Select((a, i) => Later(Pic(a.Picture ?? "🔥", -130 + (i + 2) % 3 * 130, i > 3 ? -140 : 0, 130))));
        // From back to front: the snowy evening, the house, the ant, those already inside and last
        // the singers, who must not be covered while they wait. The snowman is made like a singer
        // but belongs to no item, so no sentence asks for him.
        return On(Place.Snow, Scene(part,
            new Backdrop(Place.Snow, Mood.Evening | Mood.Snow),
            Group("house", 620, 30, 720, 760,
                Flat("wall", 0, -90, 660, 580, "#C98E5C", 30),
                Flat("room", 0, -110, 590, 500, "#FFE9C2", 24),
                Flat("roof", 0, 240, 780, 130, "#B8323A", 50),
                Flat("snow", 0, 310, 790, 60, Color.White, 30),
                Pic("🔥", 200, -285, 150)),
            Ant(400, Pose.Hold, .78f, "🥣", -320),
            part.shelter,
            Group("singers", 0, 0, 0, 0, [.. part.items.Select(i => i._item), NetGames.Small(part, "⛄", places[0])])));
    }

    /// <summary>
    /// Each entry has two pictures, a question, the word that answers it and a reply that is spoken
    /// after the word. All six words are an answer at least once. Seen follows the same rule as in
    /// V5: it must be a case of the painter in Paint.
    /// </summary>
    public Node V8()
    {
        (string Seen, Sprite Also, string Line, string Answer, string Reply)[] asked =
        [
            ("corn", "🌽", "What did the ant do all summer?", "worked", "She worked, and then she worked again."),
            ("guitar", "🌞", "What did he do all day?", "sang", "His song had a hundred verses."),
            ("leaf", "🌙", "What did he do in autumn?", "slept", "He slept, and the wind was rude."),
            ("bowl", "🦗", "He was hungry. What did she do with the soup?", "gave", "She gave him two bowls."),
            ("door", "🕛", "\"You're late!\" What did she do?", "said", "\"Come in,\" she said, \"and close the door.\""),
            ("hammock", "🕸️", "Why are there spiders on his spade?", "lazy", "\"Tomorrow,\" he says. Or next year."),
            ("frogs", "🎶", "Nobody had a quiet night. What did they do?", "sang", "They sang in the rain."),
            ("earth", "spade", "Her hands are full of earth. What did she do?", "worked", "She worked like an ant."),
            ("noon", "🕛", "Why did nobody see her at noon?", "slept", "An owl sleeps in the daytime."),
            ("last piece", "🎁", "There were six pieces. What did she do with five?", "gave", "She gave them to her friends."),
        ];
        // Two empty frames. The small one covers the lower right corner of the large one: that
        // ends at 165 and 10, while the small one reaches from 100 to 250 and from -35 to 115.
        Node seen = Group("seen", -30, 205, 390, 390,
            new Picture { Touchable = false }), also = Group("also", 175, 40, 150, 150, new Picture { Touchable = false });
        // Lacks reports a missing reply or second picture if either list is shorter than problems;
        // all are cut from asked and so stay equally long. ShowPictures puts txt_sprite into the
        // small frame, and ClickedRight says the word and then right_clip, both read at
        // questionNum.
        var part = new C8_L07_V8
        {
            problems = [.. asked.Select(a => Ask(a.Line, $"{a.Answer},gap"))],
            right_clip = Spoken(asked.Select(a => a.Reply)),
            question_img = seen.Get<Picture>(),
            img_sprite = [.. asked.Select(a => (Sprite)$"{Seen} {a.Seen}")],
            question_txt = also.Get<Picture>(),
            txt_sprite = [.. asked.Select(a => a.Also)],
        };
        // Cards and gap are narrower than in V5, as the snow globe takes up room. This fills the
        // lists that the scene reads next.
        TakeWords(part, 228, Gap("gap", 430, 140).At(620, 150));
        // Rim and glass are circles around the same middle, 634 and 606 wide, which leaves a ring
        // of 14. The flakes begin at 400, where the glass is still about 191 wide to each side, so
        // the outermost, 190 from the middle, just fits. They start .7 apart and land at three
        // heights, -75, -49 and -23. The cards are 242 apart around 205, from -400 to 810, beside
        // the host.
        return WithCounter(On(Place.Snow, Scene(part,
        [
            Host(),
            // A snow globe stands on its foot, and the word belongs beside it.
            Pill("rim", 20, 165, 634, 634, "#6FB4DF"),
            Pill("glass", 20, 165, 606, 606, "#DDF1FF"),
            Pill("snow", 20, -75, 400, 100, Color.White),
            Flat("foot", 20, -138, 500, 80, "#A9704A", 40),
            seen,
            also,
            .. Enumerable.Range(0, 7).Select(i => Pic("❄️", -170 + i * 56, 400, 40).Moves(-170 + i * 56, -75 + i % 3 * 26, i * .7f, 4)),
            part.slotItemList[0],
            Group("cards", 205, -255, 0, 0, part.dragItemList.Select((card, i) => Home(card, (i - 2.5f) * 242, 0))),
        ])), part, Grows.Snowman);
    }
}
