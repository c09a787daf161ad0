/*
 * Builds the seven activities of a lesson on parts of the body, V1 to V7, each as a tree of nodes:
 * a story, two games of finding the itchy place, yes-or-no statements, a song, missing words and a
 * reading page. The six entries of Words feed V2, V3 and V6, so their texts and order matter
 * there. On gives the point of a named part on a figure, and mosquitoes, foam, helpers and
 * plasters are laid from that point; a figure must therefore be placed and posed before it is
 * measured. V2 and V4 also fill a part object with lines and answers, and the names of their
 * touchable places must match those answers.
 */
using static Kestova.Camps.Bites;

namespace Kestova.Camps;

/// <summary>The mosquito was hungry, and now Bear has spots everywhere. Soon all his friends are itchy, too.</summary>
public sealed partial class C4_L16 : Lesson
{
    public override (string Title, string Emoji) Cover => ("I am itchy!", "🐻");

    /// <summary>
    /// The first five places and the seventh agree, in order, with the settings in which V1 to V5
    /// and V7 begin. Hosts has eight entries too, and its fifth, mei, is also the singer in V5.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Bedroom,
        Place.Bathroom,
        Place.Zoo,
        Place.Garden,
        Place.Beach,
        Place.Classroom,
        Place.Zoo,
        Place.Hills,
    ];

    public override string[] Hosts => ["bear", "fox", "bear", "fox", "mei", "bear", "fox", "fox"];

    /// <summary>
    /// The order counts: V2 pairs its six intro pages with these words by position, so a new or
    /// moved word needs its page moved as well. V6 finds a word by its text instead, and takes its
    /// question from there.
    /// </summary>
    public override Word[] Words =>
    [
        Itching("arm", "This is my arm. I can wave it.", "I wave it to say hello. Where am I itchy?"),
        Itching("leg", "This is my leg. I run with my legs.", "I have two of them, and I run with them. Where am I itchy?"),
        Itching("back", "This is my back. I can't see it!", "I can't see it, and I carry my bag on it. Where am I itchy?"),
        Itching("neck", "My neck is between my head and my shoulders.", "I wear my scarf there. Where am I itchy?"),
        Itching("tummy", "This is my tummy. It's full of honey.", "It's round and full of honey. Where am I itchy?"),
        Itching("elbow", "My elbow is in the middle of my arm.", "My arm can bend there. Where am I itchy?"),
    ];

    public override Phrase[] Phrases => ["I am itchy!", ("Where?", "❓"), "My back."];

    public override Phrase[] Tale => ["The mosquito was hungry!", "Bear has spots everywhere.", "Fox scratches his back, his neck, his elbow …"];

    /// <summary>
    /// The picture's name is made from the word, so "arm" gets "bear's arm". V3 asks for its
    /// pictures by the same names, such as "bear's leg", so the pattern must stay the same in both.
    /// </summary>
    static Word Itching(string name, string sentence, string question) => new(name, $"bear's {name}", sentence, question);

    /// <summary>
    /// The back is left out because a Bear who faces us can't show it; scenes about the back use
    /// the picture "bare bear behind" and put a bite on it. The one array is shared by the morning
    /// pictures of V1, so it must not be changed in place.
    /// </summary>
    static readonly string[] everywhere = ["neck", "tummy", "elbow", "leg", "arm"];

    /// <summary>
    /// Takes x, y and size in the order that Pic uses, and passes them on in the order of Friend,
    /// where the pose and the size come before the height.
    /// </summary>
    static Node Mosquito(float x, float y, float size, Pose pose = Pose.Stand, bool isFull = false) => Friend(isFull ? "full mosquito" : "mosquito", x, pose, size, y);

    // Somebody rubs that place with the tool in his hand, from this side or the other. He kneels for what is low, and takes a box for what is high.
    static Node Scratches(string who, Vector2 at, Sprite tool, float size, bool fromLeft, float ground = -430)
    {
        // The distances below are for a figure with a tall of 1, so the wanted size is multiplied
        // by the role's own size. Without that, a small role such as the mouse would miss the
        // place with its tool.
        var tall = size * Role.Of(who).Size;
        // With a tall of 1 and the ground at -430, a place at -300 is 130 above the ground, less
        // than 230, so he kneels. A place at -58 is 372 above it, so he stands and points.
        var kneels = at.Y - ground < 230 * tall;
        // From the feet to the tip: a comb has its teeth beside the hand, and the others are long.
        var tip = new Vector2(kneels ? 185 : 272, (tool.Name == "🪮" ? 318 : 405) - (kneels ? 153 : 0)) * tall;
        // Works back from the tip of the tool to where the feet must be. With a tall of 1, a spoon
        // aimed at (-140, 105) from the right gives x = -140 + 272 = 132 and foot = 105 - 405 =
        // -300. The feet go at most 60 below the ground, so for a very low place the tip ends
        // above it.
        var (x, foot) = (at.X + (fromLeft ? -tip.X : tip.X), Math.Max(at.Y - tip.Y, ground - 60));
        var friend = Friend(who, x, kneels ? Pose.Kneel : Pose.Point, size, foot, tool).Feels(Feeling.Effort);
        // Coming from the left, he stands left of the place and must look right to reach it; from
        // the other side it is the reverse. The role must have an Actor, or this line throws.
        friend.Get<Actor>()!.FacesRight = fromLeft;
        // Six short rubs, .4 apart: they begin at .1, .5, .9 and so on up to 2.1, and each takes
        // .2, which leaves a rest between two of them.
        for (var i = 0; i < 6; i++) friend.Bobs(0, 26, .1f + i * .4f, .2f);
        // Feet less than 50 above the ground need no box. With feet at -300 and the ground at
        // -430, the box has its middle at -365 and is 130 + 12 = 142 high, so it reaches 6 past
        // the feet and 6 into the ground and shows no gap.
        return foot < ground + 50 ? friend : AsOne(Box(x, (foot + ground) / 2, 250 * tall, foot - ground + 12, 18, "#D9A06B", "#A9744D"), friend);
    }

    // It tickles there.
    static Node Tickles(float y) => AsOne(new[] { -1, 1 }.Select(side =>
        Cord("#F2647A", 9, Enumerable.Range(0, 13).Select(i => new Vector2(side * (92 + 12 * MathF.Sin(i * 1.5f)), y - 54 + i * 9))).Trembles(.3f)));

    /// <summary>
    /// Five scenes of two lines, each line with its speaker, its text and its own picture. On the
    /// hills three Foxes take turns, changing at 1.3 and 2.6, so that one seems to run from place
    /// to place. Their aims are numbers that fit this Bear's position, size and pose, and he keeps
    /// his pose; if he is moved, the aims must move with him.
    /// </summary>
    public Node V1() => PictureForEachLine.Story(
    [
        ("bear surprised", "Good morning! Oh! What is that?", View(Place.Bedroom, 1.2f, 0, 100,
            Bear(-130, Pose.Wave, 1.7f, -760, everywhere),
            Pic("pillow", 640, -300, 560),
            Mosquito(650, -270, .9f, isFull: true).Feels(Feeling.Asleep),
            Pic("💤", 560, 160, 190).Comes(.6f))),
        ("fox surprised", "Bear! You have red spots everywhere!", Page(Place.Bedroom,
            Bear(300, Pose.Wave, 1.25f, -400, everywhere),
            Friend("fox", -620, Pose.Shout, 1.35f, -470))),
    ],
    [
        ("fox", "The mosquito was hungry!", Page(Place.Bedroom, Mood.Night,
            Friend("bear", -330, Pose.SleepInBed, 1.25f, -380),
            Mosquito(460, -180, 1.2f, Pose.Cheer).Moves(330, -120, .2f, .9f),
            Pic("🍴", 730, 60, 260).Wobbles(12, .5f))),
        ("bear effort", "I am itchy! I am so itchy!", View(Place.Garden, 1.3f, -100, 80,
            Bear(0, Pose.Stand, 1.55f, -560, "neck", "tummy", "leg").Feels(Feeling.Effort).Trembles(.2f).Trembles(1.8f),
            Tickles(80),
            Tickles(-118))),
    ],
    [
        ("bear", "Please scratch my back. I can't reach it!", Page(Place.Garden,
            Pic("bare bear behind", -130, -10, 1050),
            Bite("spot", -130, 10, 76),
            Friend("fox", 640, Pose.Think, 1.15f, -400))),
        ("fox", "Here? Or here?", View(Place.Garden, 1.5f, 200, 60,
            Pic("bare bear behind", -100, -250, 1750),
            Bite("spot", -100, -210, 120),
            Pic("❓", -470, 60, 190).Comes(.3f),
            Pic("❓", 130, 180, 190).Comes(1.2f),
            Friend("fox", 640, Pose.Point, 1.6f, -700, "🪮").Feels(Feeling.Worried).Moves(640, -580, .8f, .5f).Moves(640, -740, 1.6f, .5f))),
    ],
    [
        ("bear effort", "Now my neck. Now my elbow. Now my leg!", Page(Place.Hills, Mood.Evening,
            Bear(-140, Pose.Wave, 1.3f, -430, "neck", "elbow", "leg").With(new KeepsPose { Pose = Pose.Wave }),
            // Here, there, and down there.
            Scratches("fox", new(-140, 105), "🥄", 1, false).Leaves(1.3f),
            Scratches("fox", new(-430, -58), "🪥", 1, true).Appears(1.3f).Leaves(2.6f),
            Scratches("fox", new(-58, -300), "🪮", 1, false).Appears(2.6f))),
        ("fox tired", "Bear, I have only two hands!", Page(Place.Hills, Mood.Evening,
            Bear(-420, Pose.Wave, 1.1f, -280, "leg"),
            Friend("fox", 330, Pose.SitOnTheGround, 1.5f, -560),
            Pic("🪮", -60, -250, 230).Turned(-70),
            Pic("🥄", 770, -300, 230).Turned(20),
            Pic("🪥", 640, -330, 200).Turned(60))),
    ],
    [
        ("bear content", "This tree is great! Up and down, up and down. Ahhh!", Page(Place.Forest, Mood.Evening,
            Pic("scenery/oak", 330, 190, 1500),
            UpAndDown(Bear(20, Pose.Laugh, 1.25f, -440), 20, -440),
            Friend("🦉", 560, Pose.Fall, .8f, 60).Feels(Feeling.Surprised).Trembles(.2f).Trembles(1.8f),
            Pic("🍃", -420, 330, 130).Moves(-500, -200, .3f, 3),
            Pic("🍃", -130, 440, 110).Moves(-250, -120, .9f, 3))),
        ("fox effort", "And now I am itchy!", View(Place.Forest, Mood.Night, 1.3f, 0, 60,
            Bear(-640, Pose.Laugh, 1, -300),
            Friend("fox", 130, Pose.Head, 1.9f, -760).Trembles(.3f).Trembles(1.9f),
            Mosquito(620, 400, .5f, Pose.Cheer).Moves(330, 250, .2f, .8f))),
    ]);

    // Rubs his back at a tree.
    static Node UpAndDown(Node bear, float x, float foot)
    {
        // Even steps go to foot + 70 and odd steps back to foot, one every .5 and each .4 long.
        // The number of steps is even, so he ends where he stood, at 5.0. As the targets are
        // absolute, x and foot must repeat the values with which the Bear was made.
        for (var i = 0; i < 10; i++) bear.Moves(x, foot + (i % 2 == 0 ? 70 : 0), .1f + i * .5f, .4f);
        return bear;
    }

    // A mosquito sits on what he speaks of. Then he stands at his mirror, and whatever itches gets foam.
    public Node V2()
    {
        const string guide = "Now you! Touch the right place.";
        // The order of the questions, not that of Words. Each name here needs an Itch of the same
        // name in the scene below, since that is the place to be touched.
        string[] order = ["tummy", "elbow", "back", "leg", "neck", "arm"];
        // The guide is one constant for the written and the spoken line, so the two can't differ.
        // The intro count is one less than the number of words: 5 for six.
        var part = new C4_L16_V2
        {
            tap_str = guide,
            tap_clip = Spoken(guide, "fox"),
            introSectionCount = Words.Length - 1,
            answerList = order,
            rightAudio = "fx:right",
        };
        // Twelve lines: first the six sentences in the order of Words, to go with the pages below,
        // then six requests in the order of the answers. The requests take turns by index, so 0
        // gives "My tummy is itchy!" and 1 gives "Touch my elbow, please."
        Tell(part,
        [
            .. Words.Select(w => ("bear", w.Sentence)),
            .. order.Select((name, i) => ("bear", i % 2 == 0 ? $"My {name} is itchy!" : $"Touch my {name}, please.")),
        ]);
        // One page for each word, in the order of Words: arm, leg, back, neck, tummy, elbow. Sat
        // can't be used for the back, as that page has a picture from behind and no figure to
        // measure, so its mosquito is placed by hand.
        Node[] told =
        [
            Page(Place.River,
                Friend("fox", 730, Pose.Row, .7f, -180),
                Sat(Bear(-200, Pose.Wave, 1.4f, -480), "arm")),
            Page(Place.Hills,
                Bear(-190, Pose.Run, 1.25f, -430).Moves(-60, -430, .2f, 2),
                Mosquito(-430, 120, .46f, Pose.Cheer).Moves(-190, -280, .2f, 2)),
            Page(Place.Beach, Mood.Evening,
                Pic("bare bear behind", -60, 10, 1000),
                Mosquito(-60, 20, .42f, Pose.Cheer),
                Friend("🦀", 620, Pose.Wave, .7f, -400)),
            View(Place.Zoo, 1.15f, 0, 60,
                Friend("🦒", 640, Pose.Stand, 1.5f, -470),
                Sat(Bear(-230, Pose.Stand, 1.4f, -480), "neck")),
            Page(Place.Kitchen,
                Pic("🍯", -740, -240, 330),
                Pic("🍯", -430, -270, 330),
                Sat(Bear(40, Pose.Laugh, 1.4f, -480), "tummy"),
                Pic("🍯", 560, -250, 330)),
            View(Place.Playground, 1.1f, 0, 60,
                Sat(Bear(160, Pose.Wave, 1.5f, -560), "elbow")),
        ];
        // Zip stops at the shorter list and doesn't complain: a page too many would get no sign,
        // and a word too many would get no page.
        foreach (var (page, word) in told.Zip(Words)) page.Add(Sign(word.Text, 620, 400, 110));
        // The places are measured on this Bear once, while the scene is built. He must keep the
        // pose in which he was measured, or his bites would no longer lie on his body.
        var bear = Bear(-330, Pose.Wave, 1.2f, -450).With(new KeepsPose { Pose = Pose.Wave });
        // The mirror shows what he can't see.
        var back = new Vector2(440, -15);
        // What is inside is placed from the middle of the mirror: the picture at (0, -60) lands at
        // (440, -30) in the scene, close to the point used for the back. The radii, 320 and 285,
        // are half the widths of frame and glass, so both ends are fully round.
        var mirror = Group("mirror", 440, 30, 640, 860,
            Box(0, 0, 640, 860, 320, "#FFD56A", "#D9912B"),
            Group("glass", 0, 0, 570, 790, new Mask { Radius = 285 }, new Shape { Color = "#E9F8FF", Bottom = "#9BD3F2", Radius = 285, Touchable = false }, Pic("bare bear behind", 0, -60, 900)));
        // The name does three jobs: it finds the point on the Bear, it names the bite, and it
        // names the spot that is compared with the answers.
        Node Itch(string name, Node found)
        {
            var at = name == "back" ? back : On(bear, name);
            // Foam and sparkle change over at 1.6, so the place is covered until the moment it
            // shines. All pieces get the point in the scene's own measures, not measured from the
            // spot.
            return Spot(name, at.X, at.Y, 170, 170, Bite(name, at.X, at.Y, 74), Foam(at.X, at.Y).Leaves(1.6f), Pic("✨", at.X, at.Y, 130).Comes(1.6f), found).Calls(part.buttonCallBack);
        }
        // A bite that can be touched but has no foam and no surprise, because "ear" isn't among
        // the answers. On is asked for the neck, and the ear is found 275 above it and to one
        // side.
        Node Ear(float aside)
        {
            var at = On(bear, "neck") + new Vector2(aside, 275);
            return Spot("ear", at.X, at.Y, 130, 130, Bite("ear", at.X, at.Y, 74)).Calls(part.buttonCallBack);
        }
        // Each intro page sits in a group of its own under the name "right". Only the first is
        // there from the start; the others go through Later and wait for their turn, so the groups
        // must stay in the order of the told lines.
        return Scene(part,
            Page(Place.Bathroom).Bare(Furnishing.Basin | Furnishing.Bath),
            mirror,
            bear,
            Friend("fox", 830, Pose.Hold, .85f, -470, "🧽"),
            // What comes out of the foam leaves his places clean.
            Itch("tummy", Pic("rubber-duck", -330, -60, 170).Moves(-330, 310, .3f, .5f)),
            Itch("elbow", Pic("🫧", -700, 60, 230).Moves(-800, 280, .2f, 1)),
            Itch("back", Friend("🐥", 440, Pose.Cheer, .5f, 400).Comes(.3f)),
            Itch("leg", Pic("🧦", -220, -420, 150).Moves(-620, -390, .3f, .5f)),
            Itch("neck", Pic("🎀", -330, 40, 150).Moves(-460, 270, .3f, .4f)),
            Itch("arm", Pic("🫧", -30, 260, 230).Moves(40, 330, .2f, 1)),
            // Nobody asks for his ears, so the last place isn't the only one.
            Ear(-105), Ear(105),
            Group("places", 0, 0, World.Width, World.Height, told.Select((page, i) => Group("told", 0, 0, World.Width, World.Height, i == 0 ? Named("right", page) : Later("right", page)))));
    }

    /// <summary>
    /// The mosquito starts 190 to the right of the place and 200 above it, and flies to 34 right
    /// and 84 below, where its own height is counted from its feet. These steps suit a size of .46,
    /// so another size needs other steps.
    /// </summary>
    static Node Sat(Node who, string part)
    {
        var at = On(who, part);
        // Its nose is on the place.
        return AsOne(who, Mosquito(at.X + 190, at.Y + 200, .46f, Pose.Cheer).Moves(at.X + 34, at.Y - 84, .2f, .8f));
    }

    /// <summary>
    /// Five overlapping balls, from 70 to 110 across. Together they reach about 97 to each side and
    /// 85 up and down, which hides the bite of 74 in the middle completely.
    /// </summary>
    static Node Foam(float x, float y) => AsOne(new (float X, float Y, float Size)[] { (-52, -14, 90), (50, -18, 96), (0, 34, 100), (0, -30, 110), (-30, 26, 70) }
        .Select(ball => Oval(x + ball.X, y + ball.Y, ball.Size, ball.Size, Color.White, "#D6EAF8")));

    // The mosquito flies round the zoo. Whoever it bites knows its name.
    public Node V3()
    {
        var part = new C4_L16_V3();
        // The three words stand in the order of the three pages below: neck, elbow, back. These
        // sentences replace the ones from Words, and Tell hands them out in this order.
        Word[] told = [.. Words.Saying(
            ("neck", "I turn my head with my neck."),
            ("elbow", "I have two elbows. This one is itchy!"),
            ("back", "You can see my back. I can't!"))];
        Tell(part, [.. told.Select(w => ("bear", w.Sentence))]);
        Node[] pages =
        [
            Page(Place.Zoo,
                Bear(-130, Pose.Stand, 1.35f, -470, "neck"),
                Mosquito(560, 130, .8f).Moves(430, 60, .2f, 2)),
            View(Place.Zoo, 1.4f, -200, 100,
                Bear(200, Pose.Wave, 1.8f, -760, "elbow"),
                Mosquito(-560, -300, .9f, Pose.Cheer)),
            Page(Place.Zoo, Mood.Evening,
                Pic("bare bear behind", 0, 0, 1060),
                // They have a picnic there.
                Pic("picnic", 0, 20, 190),
                Mosquito(-110, -10, .3f, Pose.Cheer),
                Mosquito(120, 0, .3f, Pose.Cheer)),
        ];
        // Each entry has the picture, the statement with its speaker, whether it is true, and the
        // true answer. The flamingo says "This is my arm." with the picture of a leg, so the entry
        // is false and the answer is "It's my leg." The pages in OnPages follow the same order of
        // six, and each shows the speaker bitten first and rid of the mosquito later.
        return YesOrNo(part, pages,
            ("bear's neck", "<by=🦒>This is my neck.", true, "<by=🦒>It's my neck."),
            ("bear's leg", "<by=🦩>This is my arm.", false, "<by=🦩>It's my leg."),
            ("bear's tummy", "<by=🦛>This is my back.", false, "<by=🦛>It's my tummy."),
            ("bear's elbow", "<by=🐵>This is my elbow.", true, "<by=🐵>It's my elbow."),
            ("bear's back", "<by=🐫>This is my back.", true, "<by=🐫>It's my back."),
            ("bear's arm", "<by=robot>This is my neck.", false, "<by=robot>It's my arm."))
            .OnPages(
                // She wags her head, and it is gone.
                Bitten(new(Place.Zoo), Sat(Friend("🦒", -190, Pose.Stand, 1.5f, -410), "neck"),
                    Friend("🦒", -190, Pose.Stand, 1.5f, -410).Wobbles(8, .1f, .3f).Wobbles(8, .8f, .3f),
                    Flung(160, 180)),
                Bitten(new(Place.Beach), Sat(Friend("🦩", -200, Pose.Stand, 1.75f, -400), "leg"),
                    Friend("🦩", -200, Pose.Jump, 1.75f, -400).Bobs(0, 130, .1f),
                    Flung(-30, -250)),
                // Splash!
                Bitten(new(Place.River), Sat(Friend("🦛", -230, Pose.Laugh, 1.45f, -400), "tummy"),
                    Friend("🦛", -230, Pose.Lie, 1.45f, -400),
                    Pic("💦", 260, -130, 330).Comes(.6f),
                    Mosquito(-160, -100, .46f).Feels(Feeling.Surprised).Moves(260, -330, .1f, .6f)),
                Bitten(new(Place.Jungle), AsOne(Friend("🐵", -230, Pose.Ears, 1.4f, -420), Mosquito(75, -75, .46f, Pose.Cheer)),
                    Friend("🐵", -230, Pose.Clap, 1.4f, -420).Feels(Feeling.Laughs),
                    Flung(190, 0)),
                Bitten(new(Place.Desert), Sat(Friend("🐫", -230, Pose.Stand, 1.5f, -400), "back"),
                    Friend("🐫", -230, Pose.Jump, 1.5f, -400).Bobs(0, 80, .1f),
                    Flung(160, 200)),
                Bitten(new(Place.Laboratory), AsOne(Friend("robot", -230, Pose.Point, 1.3f, -410).FacingRight().With(new KeepsPose { Pose = Pose.Point }), Mosquito(-45, -105, .38f, Pose.Cheer)),
                    Friend("robot", -230, Pose.Dance, 1.3f, -410),
                    Pic("⚡", 40, 60, 260).Comes(.1f).Leaves(.8f),
                    Flung(190, 60)));
    }

    // After the answer it is shaken off.
    static Node Bitten(Backdrop place, Node bitten, params IEnumerable<IPiece?> rid) =>
        Group("statement", 0, 0, World.Width, World.Height, [Page(place, AsOne(bitten).At(170, 0)), Later(Page(place.Place, place.Mood, AsOne(rid).At(170, 0)))]);

    /// <summary>
    /// Wherever it starts, it flies to the same point, (380, 330), arrives at 1.0 and bobs there
    /// from 1.2 on. Bitten then sets the whole group 170 to the right, so x here is counted before
    /// that shift.
    /// </summary>
    static Node Flung(float x, float y) => Mosquito(x, y, .6f).Feels(Feeling.Surprised).Moves(380, 330, .1f, .9f).Bobs(0, 40, 1.2f);

    // Fox calls somebody who scratches much better. First three visitors say where, then the child helps.
    public Node V4()
    {
        // The first list is for the three visitors and must match the three Scratched pages below;
        // the second is for the child and must match the names of the places.
        string[] told = ["back", "neck", "elbow"], order = ["neck", "leg", "back", "tummy", "arm", "elbow"];
        var part = new C4_L16_V4 { told = ["bear", "🦒", "bear"], introSectionCount = told.Length - 1, answerList = order, rightAudio = "fx:star" };
        part.contentList = [.. told.Select(name => $"My {name}."), .. order.Select(name => $"I am itchy! Scratch my {name}, please.")];
        // Runs index by index beside the list of lines, so the visitors' three lines need their
        // empty entries; without them every request would get the wrong voice. The request is
        // written out in both lists and must be changed in both. The cast gives Select a type,
        // which a bare null has not.
        part.clipList = [.. told.Select(_ => (Clip?)null), .. order.Select(name => Spoken($"I am itchy! Scratch my {name}, please.", "bear"))];
        Node giraffe = Friend("🦒", 450, Pose.Stand, 1.5f, -400),
            flamingo = Friend("🦩", -750, Pose.Stand, 1.2f, -420),
            bear = Bear(0, Pose.Wave, 1.2f, -430).At(-230, -430);
        bear.Add(new KeepsPose { Pose = Pose.Wave });
        // Keeps all three patients still, as with Bear above, since the places and the helpers are
        // laid out once from where their parts are now.
        foreach (var patient in new[] { giraffe, flamingo }) patient.Add(new KeepsPose { Pose = Pose.Stand });
        // Itch adds to this list each time it is called, so the places must be built before the
        // last view reads the helpers.
        Node[] helpers = [];
        // A place that is never asked for. It has the same four pieces in the same order as those
        // from Itch, but no helper that could come. Its bite is at (0, 0) because it is measured
        // from the middle of the group.
        static Node Itches(string name, Vector2 at) => Group(name, at.X, at.Y, 180, 180, new Shape { Color = Color.Clear }, RightMark(180, 180), Bite("spot", 0, 0, 76), WrongSign(120));
        // Whoever helps stays, so that Bear soon looks like a tree full of animals.
        Node Itch(string name, Node who, Node helper)
        {
            var at = On(who, name);
            // The helper's own position is read as a step from the place, not as a point in the
            // garden: the parrot, made at (-110, -160), lands 110 left of the giraffe's neck and
            // 160 below it.
            var helps = Later(Busy(helper.At(at.X + helper.Position.X, at.Y + helper.Position.Y).Floating()));
            // The helper stands on or beside the places and stays there, so it must not catch a
            // touch that is meant for a place still to be found.
            helps.Touchable = false;
            helpers = [.. helpers, helps];
            // The helper isn't inside this group but only pointed to by ComesAlive, which waits in
            // the "right" piece. That way it belongs to the view and not to the place.
            return Group(name, at.X, at.Y, 180, 180,
                new Shape { Color = Color.Clear },
                Later(Group("right", 0, 0, 180, 180, new Sparkling(), new ComesAlive { Does = helps })),
                Bite("spot", 0, 0, 76),
                WrongSign(120));
        }
        Node[] spots =
        [
            Itch("neck", giraffe, Friend("🦜", -110, Pose.Cheer, .6f, -160)),
            Itch("leg", flamingo, Friend("🦔", 75, Pose.Cheer, .55f, -95)),
            Itch("back", giraffe, Friend("🐔", 0, Pose.Cheer, .75f, -20)),
            Itch("tummy", bear, Friend("🐙", 0, Pose.Cheer, .8f, -110)),
            Itch("arm", bear, Friend("🐒", -5, Pose.Cheer, .6f, 5)),
            Itch("elbow", bear, Friend("🐥", 10, Pose.Cheer, .6f, 20)),
            // Nobody asks for these two, so the last place isn't the only one.
            Itches("ear", On(bear, "neck") + new Vector2(-105, 275)),
            Itches("other ear", On(bear, "neck") + new Vector2(105, 275)),
        ];
        Node behind = AsOne(Pic("bare bear behind", -160, 0, 960), Bite("spot", -160, 20, 84)), neck = Friend("🦒", -190, Pose.Stand, 1.5f, -420), waves = Bear(0, Pose.Wave, 1.3f, NearFeet).At(-200, NearFeet);
        // Measured once, because the crab, its rock and the close view must agree on the same
        // point: the crab stands 130 to the right of it and the rock 190.
        var atElbow = On(waves, "elbow");
        // Three talks, then the game. From its start, each talk shows both for 2, Fox from near by
        // until 4, the place until 7, the helper until 8.6, and then the relief; the first starts
        // 2 later than the others. The close view is 1.35 times as large and moved by -.35 of the
        // place's x, so the place keeps its x: for -160, that is -216 + 56 = -160.
        return On(Place.Garden, Scene(part,
            // A hedgehog is the best brush.
            Scratched(2, new(Place.Garden), "🔍", behind, new(-160, 20),
                AsOne(Busy(Pic("hedgehog-ball", -160, 10, 300)), Friend("fox", 560, Pose.Clap, 1.15f, NearFeet)),
                AsOne(Bear(-200, Pose.Kick, 1.3f, NearFeet).With(new KeepsPose { Pose = Pose.Kick }).Bobs(0, 40, .1f, .2f).Bobs(0, 40, .6f, .2f), Friend("🦔", 280, Pose.Cheer, 1, NearFeet), Friend("fox", 680, Pose.Laugh, 1.1f, NearFeet))),
            // Whoever has the highest neck needs the highest helper.
            Scratched(0, new(Place.Zoo, Mood.Evening), "binoculars", neck.Bitten("neck"), On(neck, "neck"),
                AsOne(Busy(Friend("🐘", 330, Pose.Point, 1.6f, NearFeet, "🧹")), Friend("fox", 790, Pose.Clap, 1.15f, NearFeet - 30)),
                AsOne(Friend("🦒", -190, Pose.Jump, 1.4f, -330).Feels(Feeling.Laughs).Bobs(0, 130, .1f, .5f), Friend("🐘", 480, Pose.Cheer, 1.5f, NearFeet))),
            // It has two combs of its own.
            Scratched(0, new(Place.Beach, Mood.Night), "🔦", waves.Bitten("elbow"), atElbow,
                AsOne(Pic("🪨", atElbow.X + 190, -270, 540), Busy(Friend("🦀", atElbow.X + 130, Pose.Cheer, .9f, -165).Floating()), Friend("fox", 640, Pose.Cheer, 1.15f, NearFeet)),
                AsOne(Bear(-330, Pose.Laugh, 1.3f, NearFeet), Friend("🦀", 150, Pose.Cheer, 1.1f, NearFeet), Friend("fox", 620, Pose.Dance, 1.15f, NearFeet))),
            Later(View(Place.Garden, Mood.Evening, 1.2f, 0, 40, [giraffe, flamingo, bear, .. spots, .. helpers]))));
    }

    // Up and down, up and down.
    static Node Busy(Node who)
    {
        // Changes the node it is given and returns it, so it can stand inside a longer expression.
        // The five bobs begin at .1 and then .4 apart, the last at 1.7.
        for (var i = 0; i < 5; i++) who.Bobs(0, 34, .1f + i * .4f, .2f);
        return who;
    }

    // "I am itchy!" – "Where?" – "My back." – "Okay." – "Ahhh!" One sees Fox from near by when he asks, and the place when it is named.
    static Node Scratched(float begins, Backdrop place, Sprite looksWith, Node who, Vector2 at, Node helps, Node relief) => Page(place,
        AsOne(who, Friend("fox", 640, Pose.Stand, 1.15f, -430)).Leaves(begins + 2),
        View(place.Place, place.Mood, 1.7f, 300, 60, Friend("fox", 60, Pose.Hold, 1.8f, -660, looksWith).Meant()).Appears(begins + 2).Leaves(begins + 4),
        new Node("near") { Position = -.35f * new Vector2(at.X, 320), Size = new(World.Width, World.Height), Scale = new(1.35f), With = { Page(place.Place, place.Mood, who.Copy().Meant()) } }.Appears(begins + 4).Leaves(begins + 7),
        AsOne(who.Copy(), helps).Appears(begins + 7).Leaves(begins + 8.6f),
        AsOne(relief).Appears(begins + 8.6f));

    /// <summary>
    /// Each sung line has its own picture. The aims for the tools repeat the points of the itchy
    /// places, as with the neck at (0, 200) and the back at (0, 10), so a bite and its tool must be
    /// moved together. The mouse gets a ground of -340, higher than the usual -430.
    /// </summary>
    public Node V5() => Song("mei", "chacha",
        ("Scratch my arm and scratch my knee,", Page(Place.Beach,
            Bear(-60, Pose.Wave, 1.25f, -380, "arm", "leg"),
            Scratches("mei", new(225, 152), "🪥", 1.15f, false),
            Scratches("mouse", new(19, -255), "🥄", .55f, true, -340))),
        ("There's a mosquito after me!", View(Place.Beach, 1.15f, 0, 60,
            Friend("fox", 760, Pose.Run, .8f, -300),
            Friend("mei", 430, Pose.Run, .9f, -330),
            Bear(60, Pose.Run, 1.1f, -400),
            Mosquito(-620, -260, 1.7f, Pose.Cheer).Moves(-480, -230, .2f, 2))),
        ("Scratch my neck and scratch my back,", Page(Place.Beach, Mood.Evening,
            Pic("bare bear behind", 0, 20, 1000),
            Bite("neck", 0, 200, 84),
            Bite("back", 0, 10, 84),
            Scratches("panda", new(0, 200), "🥄", 1.15f, true),
            Scratches("mei", new(0, 10), "🪥", 1.05f, false),
            Friend("mouse", 800, Pose.Cheer, 1.1f, -420))),
        ("Now I'm fine, and that is that!", Page(Place.Beach, Mood.Night,
            new Confetti(),
            Friend("mei", -640, Pose.Dance, 1.15f, -420),
            Bear(-150, Pose.Dance, 1.25f, -430),
            Mosquito(330, -420, 1.15f, Pose.Cheer, isFull: true).Bobs(0, 90, .2f, .4f).Bobs(0, 90, 1.2f, .4f),
            Friend("fox", 730, Pose.PlayTheGuitar, 1.1f, -420))));

    // Bear is busy, and it itches just where he needs it most.
    public Node V6()
    {
        // He is itchy all over, and the line tells where most.
        static Node Itchy() => Busy(Pose.Wave, "arm", "leg", "neck", "tummy", "elbow");
        // Within V6 this hides the Busy of the class, which makes a figure bob. It builds a new
        // Bear at each call, so one can be measured and another shown, and both are alike as long
        // as the pose is the same.
        static Node Busy(Pose pose, params string[] bites) => Bear(-230, pose, 1.27f, NearFeet, bites).With(new KeepsPose { Pose = pose });
        static Node Behind() => Pic("bare bear behind", -200, -25, 930);
        // Measured on Bears that are never shown, each in the pose of the helped picture: waving
        // for the arm and the elbow, laughing for the neck. If a helped pose changes, it must
        // change here too, or the monkey, the bird or the scarf will miss him.
        Vector2 arm = On(Busy(Pose.Wave), "arm"), elbow = On(Busy(Pose.Wave), "elbow"), neck = On(Busy(Pose.Laugh), "neck");
        // Builds one riddle: the question comes from Words, and First throws if no word has that
        // name. The picture is made by a function of found. For the leg, false gives the itchy
        // Bear, a cheering Fox and a ball at rest; true gives the kick, Fox falling and the ball
        // flying to (600, 330).
        MissingWord Itches(string name, string others, string reply, Backdrop place, Node waits, Node helped, Func<bool, IEnumerable<IPiece?>> around) =>
            new(Words.First(w => w.Text == name).Question, name, others, reply, place, found => [found ? helped : waits, .. around(found)]);
        return MissingWords.Ask(new NamedHere(), Place.Street,
            Itches("arm", "leg, back", "Stop, bus! Now two of us are waving.", new(Place.Street), Itchy(), AsOne(Busy(Pose.Wave), Friend("🐒", arm.X, Pose.Wave, .75f, arm.Y - 140).Floating()), found =>
                [Pic("🚌", 400, -210, found ? 480 : 360)]),
            Itches("leg", "back, neck", "Goal! My leg is fine.", new(Place.Playground, Mood.Evening), Itchy(), Busy(Pose.Kick), found =>
                [Friend("fox", 400, found ? Pose.Fall : Pose.Cheer, 1.1f, NearFeet), found ? Pic("⚽", 60, -200, 200).Moves(600, 330, .1f, .5f) : Pic("⚽", 60, -340, 190)]),
            Itches("back", "neck, leg", "There's a cat on my back! Ahhh!", new(Place.Forest), AsOne(Behind(), Bite("back", -200, -60, 96), Bite("neck", -200, 95, 96), Bite("leg", -290, -330, 96)), AsOne(Behind(), Friend("🐈", -200, Pose.Climb, .9f, -130).Floating()), found =>
                [Friend("fox", 400, found ? Pose.Laugh : Pose.Think, 1.1f, NearFeet)]),
            Itches("neck", "tummy, elbow", "A warm neck is a happy neck.", new(Place.Mountains, Mood.Snow), Itchy(), AsOne(Busy(Pose.Laugh), Pic("🧣", neck.X, neck.Y - 25, 270)), found =>
                [Pic(found ? "☃️" : "⛄", 360, -190, 480)]),
            Itches("tummy", "elbow, arm", "Now the honey is in my tummy.", new(Place.Kitchen), Itchy(), Busy(Pose.Laugh), found =>
                [Pic("🍯", 330, -240, 380).Turned(found ? -90 : 0), Friend("🐝", 420, found ? Pose.Laugh : Pose.Stand, .8f, 60)]),
            Itches("elbow", "arm, leg", "Sing for us, little bird on my elbow!", new(Place.Beach, Mood.Night), Itchy(), AsOne(Busy(Pose.Wave), Friend("🐥", elbow.X + 10, Pose.Cheer, .8f, elbow.Y + 20).Floating()), found =>
                [Friend("fox", 430, found ? Pose.PlayTheGuitar : Pose.Think, 1.1f, NearFeet)]));
    }

    // Whose sore place is read gets a plaster.
    public Node V7()
    {
        static Backdrop Zoo(Mood hour = Mood.Day) => new(Place.Zoo, hour);
        // The asked word stands in brackets inside its sentence and the two wrong ones follow as a
        // list. Then come the reply with its speaker, the place, and the pictures before and
        // after. Cured belongs only in the second picture; the monkey dances and the panda hugs
        // Fox instead of wearing a plaster.
        return AskOnPages(Place.Zoo, "bear",
            ToRead("Ouch! Flamingo is standing on a stone. Look at her [leg]!", "arm, neck", "<by=🦩>My leg is fine. Look, I can hop!", Zoo(), 1.3f,
                AsOne(Pic("🪨", -230, Feet + 60, 260), Friend("🦩", -230, Pose.Stand, 1.5f, Feet + 150).Floating().Feels(Feeling.Sad)), Cured(Friend("🦩", -230, Pose.Stand, 1.6f, Feet), "leg").Bobs(0, 130, .3f).Bobs(0, 130, .9f).Bobs(0, 130, 1.7f)),
            ToRead("Camel is carrying too many bags. Oh, his poor [back]!", "tummy, elbow", "<by=🐫>Ahhh! My back feels much better.", new(Place.Desert), 1.2f,
                AsOne(Friend("🐫", -230, Pose.Stand, 1.4f, Feet).Feels(Feeling.Tired), Pic("🧳", -300, 60, 300), Pic("🎒", -290, 290, 230), Pic("👜", -150, 10, 190)), Cured(Friend("🐫", -230, Pose.Stand, 1.4f, Feet), "back")),
            ToRead("Giraffe's scarf is too tight. She can't turn her [neck].", "leg, arm", "<by=🦒>Now my neck can turn left and right.", Zoo(Mood.Evening), 1.4f,
                AsOne(Friend("🦒", -230, Pose.Stand, 1.4f, Feet).Feels(Feeling.Sad).With(new KeepsPose { Pose = Pose.Stand }), Pic("🧣", -260, -60, 260)), Cured(Friend("🦒", -230, Pose.Stand, 1.5f, Feet), "neck").Wobbles(9, .3f, .4f)),
            ToRead("Hippo is full of melons. Oh, her poor [tummy]!", "elbow, back", "<by=🦛>My tummy is fine. Is there any more melon?", new(Place.River), 1.2f,
                AsOne(Friend("🦛", -330, Pose.Stand, 1.4f, Feet).Feels(Feeling.Sick), Pic("🍉", 100, -280, 270), Pic("🍉", 330, -270, 270), Pic("🍉", 220, -90, 270)), Cured(Friend("🦛", -230, Pose.Laugh, 1.4f, Feet), "tummy")),
            ToRead("Monkey can't bend his arm. Look at his [elbow]!", "neck, tummy", "<by=🐵>My elbow goes up and down.", new(Place.Jungle), 1.3f,
                Friend("🐵", -230, Pose.Point, 1.4f, Feet).Feels(Feeling.Sad).With(new KeepsPose { Pose = Pose.Point }), Friend("🐵", -230, Pose.Dance, 1.4f, Feet)),
            ToRead("Panda is too tired to wave. He can't lift his [arm].", "back, leg", "<by=panda>Thank you, Fox! Now my arm can hug you.", new(Place.Station, Mood.Evening), 1.2f,
                AsOne(Friend("panda", -330, Pose.Stand, 1.35f, Feet).Feels(Feeling.Tired).With(new KeepsPose { Pose = Pose.Stand }), Friend("fox", 200, Pose.Wave, 1, Feet)), Together("panda", Pose.Hug, "fox", -180, 1.3f, Feet)))
            .Speaks("fox", with: "bear");
    }

    /// <summary>
    /// Adds the plaster as a child of the figure, so it goes along when the figure hops or wobbles.
    /// It returns the same figure, to which those movements can then be added.
    /// </summary>
    static Node Cured(Node who, string part)
    {
        var at = On(who, part) - who.Position;
        // The point is counted from the feet, but a child is placed from the middle, so half the
        // height is taken off. On a figure 600 high, a place 400 above the feet becomes 100, and
        // the plaster is 600 * .17 = 102 in size.
        who.Add(Pic("🩹", at.X, at.Y - who.Height / 2, who.Height * .17f));
        return who;
    }
}
