/*
 * Holds a whole lesson on irregular plurals: its cover, its places and hosts, and nine activities,
 * V1 to V9, each of which builds and returns a Node. Paint registers the pictures of groups under
 * the names in the constants, and the shared words and the scenes then ask for them by name. V2 to
 * V4 use the same Word records, changed by copies where an activity needs another text. V6 and V9
 * pass their content to the classes C9_L08_V6 and C9_L08_V9, which run the play. Home and ManyMice
 * build what several scenes have in common.
 */
using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>Mouse asks whether she may bring some mice, and Fox thinks that they're a dessert.</summary>
public sealed class C9_L08 : Lesson
{
    /// <summary>
    /// The title is the first pair that V6 asks for, too.
    /// </summary>
    public override (string Title, string Emoji) Cover => ("One mouse, two mice", "🐭");

    /// <summary>
    /// One place for each of V1 to V9, in that order: the fourth is the playground, the fifth the
    /// circus where V5 sings, and the sixth the classroom of V6. A new or moved activity needs its
    /// entry moved here and in Hosts.
    /// </summary>
    public override Place[] Places =>
    [
        Place.LivingRoom,
        Place.Farm,
        Place.Park,
        Place.Playground,
        Place.Circus,
        Place.Classroom,
        Place.Museum,
        Place.Library,
        Place.LivingRoom,
    ];

    /// <summary>
    /// Runs in step with Places, nine entries each. The fifth is the mouse, who also sings in V5.
    /// </summary>
    public override string[] Hosts => ["fox", "grandpa", "rabbit", "jun", "mouse", "owl", "mouse", "owl", "fox"];

    /// <summary>
    /// These are names of pictures, not texts to show. Paint registers a drawing under each, and a
    /// Word or a Pic, such as Pic(Feet, …) in V5, finds it by the same string. Constants keep both
    /// sides spelt alike.
    /// </summary>
    const string Mice = "two mice", Geese = "two geese", Feet = "two feet", Teeth = "two teeth",
        Children = "three children", Men = "two men", Women = "two women", Wolves = "two wolves";

    /// <summary>
    /// The runtime calls a module initializer once, before other code of this assembly is used, so
    /// the names are known before a scene asks for them. For that it must stay static, without
    /// parameters or result, and not be private.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // Each pass has its own name and one, so every function keeps the emoji of its row. The
        // two pictures lie 220 apart across and 190 apart in height, evenly around 0, and at size
        // 400 they overlap.
        foreach (var (name, one) in new[] { (Mice, "🐁"), (Geese, "🪿"), (Feet, "🦶🏻"), (Teeth, "🦷"), (Wolves, "🐺") })
            Sprite.Paint(name, () => [Pic(one, -110, 95, 400), Pic(one, 110, -95, 400)]);
        // Mei comes last, so she stands in front of the other two. She is also a little larger and
        // 30 lower, which makes her look nearer.
        Sprite.Paint(Children, () =>
        [
            Friend("👧🏼", -185, size: .68f, y: -250),
            Friend("jun", 185, size: .68f, y: -250),
            Friend("mei", 0, Pose.Wave, .74f, -280),
        ]);
        // The sizes differ, but both have the same y, so the two stand on one line.
        Sprite.Paint(Men, () => [Friend("dad", -140, size: .78f, y: -285), Friend("grandpa", 140, size: .82f, y: -285)]);
        // Built like the men, 140 to each side of the middle, so that both pictures fill a card
        // alike.
        Sprite.Paint(Women, () => [Friend("mum", -140, size: .8f, y: -285), Friend("grandma", 140, size: .82f, y: -285)]);
    }

    /// <summary>
    /// After the word and its picture come the Sentence and then the Question, which V3 and V4
    /// replace by name. V2 takes the records as they are. There is no record for teeth here, so V8
    /// makes its own and V2 to V4 go without.
    /// </summary>
    static readonly Word
        mice = new("mice", Mice, "Two mice are sleeping in one slipper.", "Who is afraid of one cat, all ten of them?"),
        geese = new("geese", Geese, "One goose, two geese! They think the road is theirs.", "Who says \"honk\" in the farmer's yard, all day?"),
        feet = new("feet", Feet, "Bear's feet are cold, so he wears two hats on them.", "What do you put into your socks?"),
        children = new("children", Children, "One child is singing, and five children are shouting.", "Who plays in the school yard at break?"),
        men = new("men", Men, "Two men are carrying a piano up the stairs.", "Dad, Grandpa and the postman are …"),
        women = new("women", Women, "These women are building a bridge.", "Mum, Grandma and the pilot are …"),
        wolves = new("wolves", Wolves, "The wolves are singing to the moon.", "They look like big grey dogs, and they hunt together.");

    /// <summary>
    /// The living room in the evening, where most of the story and one sentence of V9 take place.
    /// It takes loose pieces or one list with others spread into it, as with ManyMice.
    /// </summary>
    static Node Home(params IEnumerable<IPiece?> with) => Page(new Backdrop(Place.LivingRoom, Mood.Evening), with);

    /// <summary>So many mice in rows, each with a hop of its own.</summary>
    static IEnumerable<Node> ManyMice(int count, int columns, float x, float y, float size = 150) => InRows(count, columns, size * .95f, size * .8f, x, y)
        .Select((at, i) => Pic("🐁", at.X, at.Y, size).Bobs(0, 22, i % 7 * .11f, .2f));

    /// <summary>
    /// Twelve pages, each with what is said and its scene. The pages of "Help!" and of the small
    /// feet call ManyMice with the same numbers, so the crowd stays put while the cheese takes
    /// Fox's place. The cheese shrinks to a quarter from .8 to 3.2, and the next page has only
    /// crumbs. In ManyMice the hops start at i % 7 * .11, so from 0 to .66, and the eighth mouse
    /// starts again at 0. The calls of Speaks at the end give the two emoji speakers a voice, and a
    /// new emoji speaker needs one too.
    /// </summary>
    public Node V1() => Story(
        ([("fox", "Mouse, come to dinner! There's a big cheese.")],
            Home(Friend("fox", -420, Pose.Phone, 1.2f), Table(420, Ground, 620, 230, "#FFF3D6"), Pic("🧀", 420, 20, 380))),
        ([("mouse", "Thank you, Fox! Can I bring some mice?")],
            Page(
                new Backdrop(Place.Bedroom, Mood.Evening),
                Friend("mouse", -260, Pose.Phone, 1.7f),
                Pic("🐁", 300, -250, 210),
                Pic("🐁", 520, -270, 210),
                Pic("🐁", 730, -250, 210))),
        ([("fox", "Mice? What are mice? Is it a dessert?")],
            Home(
                Friend("fox", -260, Pose.Read, 1.25f).Feels(Feeling.Surprised),
                Pic("🍮", 360, 160, 260).Comes(1),
                Pic("🍨", 640, 60, 260).Comes(1.6f))),
        ([("fox happy", "Yes, please! Bring a lot of mice!")],
            Home(
                Table(420, Ground, 620, 230, "#FFF3D6"),
                Pic("🧀", 350, 20, 360),
                Friend("fox", -400, Pose.Phone, 1.2f),
                Pic("🥄", 640, -20, 240).Comes(.8f))),
        ([("mouse", "Good evening! Here are the mice.")],
            Home(
            [
                Flat("night", 380, -20, 420, 650, "#24305E", 16),
                Flat("door", 620, -20, 90, 650, "#C98E5C", 14),
                .. ManyMice(24, 6, 360, -190),
                Friend("mouse", 0, Pose.Wave, 1.35f),
                Friend("fox", -560, Pose.Hold, 1.15f, holds: "🥄"),
            ])),
        ([("fox scared", "One mouse, two mice, three mice … Help!")],
            Home([Friend("fox", 0, Pose.Jump, 1.2f).Feels(Feeling.Scared), .. ManyMice(40, 14, 0, -250, 135)])),
        ([("🐁", "We've got small feet, but very good teeth!")],
            Home([Pic("🧀", 0, 40, 760).Grows(.25f, .8f, 2.4f), .. ManyMice(40, 14, 0, -250, 135)])),
        ([("fox sad", "My dinner is gone.")],
            Home(
                Friend("fox", -260, Pose.Sit, 1.15f).Feels(Feeling.Sad),
                Table(360, Ground, 700, 230, "#FFF3D6"),
                Pic("🍽️", 360, -30, 330),
                Pic("crumbs", 360, 300, 90).Moves(360, -20, .5f, .7f))),
        ([("mouse", "Now it's our turn. Close your eyes, Fox!")],
            Home([
                Friend("fox", -420, Pose.Eyes, 1.15f),
                Friend("mouse", 40, Pose.Whisper, 1.35f),
                Pic("🍲", 540, 20, 330).Wobbles(-8, .3f, .2f),
                .. ManyMice(8, 4, 560, -250),
            ])),
        ([("🐁", "Soup for Fox!")],
            Home([
                Friend("fox", -620, Pose.Clap, 1.1f).Feels(Feeling.Surprised),
                Pic("soup", 900, 70, 700).Moves(230, 70, 0, 1.6f),
                .. ManyMice(40, 14, 200, -250, 110),
            ])),
        ([("fox happy", "Mice are wonderful!")],
            Home([
                Friend("fox", 0, Pose.Eat, 1.2f, holds: "soup").Feels(Feeling.Happy),
                .. ManyMice(12, 4, -600, -220),
                .. ManyMice(12, 4, 600, -220),
                Pic("☎️", 620, 190, 230).Wobbles(12, 1.2f, .15f),
            ])),
        ([("🪿", "Hello, Fox! Can I bring some geese?")],
            Page(Place.Farm,
            [
                Pic("🪿", -420, -60, 620),
                Pic("📱", -620, 60, 190),
                .. InRows(9, 3, 250, 220, 430, -60).Select(at => Pic("🪿", at.X, at.Y, 260)),
            ]))).Speaks("🐁", with: "mouse").Speaks("🪿", with: "grandma");

    /// <summary>
    /// Shows the shared words unchanged, so an edit to a record's Sentence or Question is seen here
    /// first.
    /// </summary>
    public Node V2() => TellAndAsk([mice, geese, feet, children, men, women, wolves]);

    /// <summary>
    /// The keyword with makes a copy, so these sentences replace the shared ones here only, and V2
    /// keeps its own.
    /// </summary>
    public Node V3() => NameThem(
    [
        mice with { Sentence = "The mice took my cake!" },
        geese with { Sentence = "The geese want the whole bench." },
        feet with { Sentence = "Two feet, and no shoes!" },
        children with { Sentence = "The children are up in the tree." },
        men with { Sentence = "Two men, and only one newspaper." },
        women with { Sentence = "The women won the race." },
        wolves with { Sentence = "These wolves are only shy." },
    ], tells: true);

    /// <summary>
    /// Four pairs, each the singular and then its plural, so both cards of a pair are in play and
    /// the question has to tell them apart by number. The singulars are made on the spot, and the
    /// plurals are copies with another Question.
    /// </summary>
    public Node V4() => TapTheCard(
    [
        new("mouse", "🐁", "", "One crumb, one guest, one long tail! Who is it?"),
        mice with { Question = "Who carried the soup?" },
        new("foot", "🦶🏻", "", "Put one shoe on! What goes in?"),
        feet with { Question = "Panda jumps into the puddle with both." },
        new("goose", "🪿", "", "Only one bird is missing in the yard."),
        geese with { Question = "They fly south, and their line looks like a V." },
        new("child", Doing("mei", Pose.Stand), "", "Who is alone on the swing?"),
        children with { Question = "Who fills the whole bus with songs?" },
    ]);

    /// <summary>
    /// Each line of the song has its own page. In the third, five children start between 1150 and
    /// 1950 and walk to places about 300 apart, from -330 to 830. They keep their order, so nobody
    /// has to pass another.
    /// </summary>
    public Node V5() => Song("mouse",
        ("One goose, two geese! One foot, two feet!",
            Page(Place.Circus,
                Pic("🪿", -480, -130, 430),
                Pic("🪿", -120, -130, 430),
                Friend("mouse", 260, Pose.Sing, 1.5f),
                Pic(Feet, 640, -150, 360))),
        ("One tooth, two teeth, and they love to eat!",
            Page(Place.Circus,
                Friend("mouse", -420, Pose.Sing, 1.5f),
                Pic("🍎", 160, -90, 480).Grows(.1f, 1.4f, 2.4f),
                Pic("🦷", 590, 40, 230),
                Pic("🦷", 760, -130, 230))),
        ("One mouse, two mice! One child, a crowd!",
            Page(Place.Circus,
                Friend("mouse", -720, Pose.Sing, 1.3f),
                Friend("mei", 1150, Pose.Run).Walks(-330, .8f),
                Friend("jun", 1350, Pose.Run).Walks(-30, .8f),
                Friend("👧🏼", 1550, Pose.Run).Walks(270, .8f),
                Friend("👦🏽", 1750, Pose.Run).Walks(560, .8f),
                Friend("👧🏾", 1950, Pose.Run).Walks(830, .8f))),
        ("One wolf, two wolves, and they're singing out loud!",
            Page(
                new Backdrop(Place.Circus, Mood.Night),
                Friend("🐺", -560, Pose.Sing, 1.1f),
                Friend("mouse", -120, Pose.Sing, 1.4f),
                Friend("🐺", 300, Pose.Sing, 1.1f),
                Friend("🐺", 700, Pose.Sing, 1.1f))));

    /// <summary>
    /// Everything about a pair stands in one row, and the lists for the game are worked out from
    /// the rows, so words, pictures and answers can't drift apart. C9_L08_V6 asks for exactly eight
    /// pairs, and order must hold each number from 0 to 7 once.
    /// </summary>
    public Node V6()
    {
        (string One, Sprite Picture, string Many)[] pairs =
        [
            ("mouse", "🐁", "mice"),
            ("goose", "🪿", "geese"),
            ("tooth", "🦷", "teeth"),
            ("foot", "🦶🏻", "feet"),
            ("child", Doing("mei", Pose.Stand), "children"),
            ("man", Doing("dad", Pose.Stand), "men"),
            ("woman", Doing("mum", Pose.Stand), "women"),
            ("wolf", "🐺", "wolves"),
        ];
        // Partners don't stand side by side.
        int[] order = [5, 2, 7, 0, 3, 6, 1, 4];
        // The words at the right follow order, and answer is its inverse. For the mouse, pair 0,
        // the 0 stands fourth in order, so answer[0] is 3 and data[8 + 3] is "mice". The game
        // shows three pairs at a time with the right side sorted: beside mouse, goose and tooth
        // stand teeth, mice and geese. Another order should be checked in these groups of three,
        // not just as a whole. As found isn't set, a match brings back the question mark.
        var part = new C9_L08_V6
        {
            data = [.. pairs.Select(p => p.One), .. order.Select(i => pairs[i].Many)],
            answer = [.. pairs.Select((_, i) => Array.IndexOf(order, i))],
            s_parent = Group("words", 0, -15, 1700, 1300),
            display = Panel("display", -42, -15, 470, 560, "#FFFDF5"),
            Lm_btn = Word("#FFF3C4", -110),
            Rm_btn = Word("#DDF1FF", -190),
            qMark = Text("?", 340, 0, 0, 400, 480, Color.Blue, weight: 800),
            pData = [.. pairs.Select(p => Group(p.One,
                0, 0, 440, 520,
                new Springy(),
                Pic(p.Picture, 0, 50, 370),
                Text(p.One, 84, 0, -200, 420, weight: 800)))],
        };
        // The models go into the scene with the part because the game needs them later: it makes
        // its words from the two buttons and puts qMark or one of pData into display. A picture
        // added to the part belongs in this list as well.
        return On(Place.Classroom, Scene(part, part.s_parent, part.display, Pages.Models([part.Lm_btn, part.Rm_btn, part.qMark, .. part.pData])));

        // Each call makes a new word with a new dot, so the left and the right model share no
        // node. A negative wider makes the word narrower than its column.
        static Node Word(Color colour, float wider)
        {
            // A dot marks who hasn't been chosen yet.
            var dot = Pill("bg", 34, 0, 22, 22, Color.Orange);
            // Ties the dot to the middle of the word's left edge, so its x of 34 counts from
            // there, whatever the width.
            dot.Anchor = new(0, .5f);
            // The dot is added to the finished model, so each word made from it has one. Choose
            // looks for it by the name "bg" and does nothing if there is none, so another name
            // would leave the dot visible without an error.
            var word = Sentences.WordModel(54, wider, -4, colour);
            word.Add(dot);
            return word;
        }
    }

    /// <summary>
    /// Here the Sentence of each word carries the riddle and the new phrase "has got", so the five
    /// texts belong to the number of teeth and not to plurals of the animals.
    /// </summary>
    public Node V7() => Shadows(
    [
        new("crocodile", "🐊", "How many teeth has he got? More than sixty!", ""),
        new("baby", "👶🏻", "How many teeth has she got? Only two!", ""),
        new("horse", "🐎", "This old horse has got forty teeth.", ""),
        new("hen", "🐔", "A hen has got no teeth at all.", ""),
        new("shark", "🦈", "When a shark loses a tooth, a new one comes.", ""),
    ]);

    /// <summary>
    /// The letters after each word are ones that it doesn't contain, such as "uo" for "mice". Keep
    /// it so when a word changes, or a letter that is meant to be extra would fit.
    /// </summary>
    public Node V8() => SpellThem(
        (new("mice", Mice, "Mice! Shh, they're reading.", "One mouse is alone. Now write two!"), "uo"),
        (new("feet", Feet, "Feet! Ten toes in all.", "One foot hops, and two of them walk."), "oa"),
        (new("teeth", Teeth, "Teeth! Brush them all.", "One tooth is lonely. Write some more!"), "os"),
        (new("geese", Geese, "Geese! Honk, honk!", "One goose is quiet. Two are not!"), "oa"));

    /// <summary>
    /// The strokes cut each sentence into the pieces to be put in order, three or four of them
    /// here. C9_L08_V9 is set up for ten sentences, and its Place gives three pieces 3 * .4 / 5 =
    /// .24 and four pieces .33. In the scenes later pieces lie in front: the tub comes after the
    /// geese and the water after the swimmers, so both seem to be in it.
    /// </summary>
    public Node V9() => Sentences.WordByWord(new C9_L08_V9(), Place.LivingRoom, Grows.Cake, 0, 44,
        ("Two geese / are / swimming.",
            Page(Place.Bathroom,
                Friend("bear", -620, Pose.Stand, 1.1f).Feels(Feeling.Surprised),
                Pic("🪿", 40, 130, 420),
                Pic("🪿", 400, 130, 420),
                Pic("🛁", 210, -130, 1050))),
        ("How many / teeth / has he / got?",
            Page(Place.River, Pic("🐊", 180, -40, 900), Friend("mouse", -560, Pose.Point, 1.7f))),
        ("Forty mice / came / to dinner.",
            Home([
                Table(0, -130, 1750, 230, "#FFF3D6"),
                Pic("soup", -520, 270, 330),
                Pic("🧀", 0, 270, 330),
                Pic("soup", 520, 270, 330),
                .. ManyMice(40, 10, 0, -190, 200),
            ])),
        ("These / children / can / swim.",
            Page(Place.Beach,
                Friend("mei", -520, Pose.Swim, 1.1f),
                Friend("jun", 60, Pose.Swim, 1.1f),
                Friend("👧🏼", 620, Pose.Swim, 1.1f),
                Flat("water", 0, -380, 1920, 330, Color.Blue.Fade(.5f), 0))),
        ("My feet / are / cold.",
            Page(Place.Snow,
                Friend("panda", 0, Pose.Knees, 1.35f).Feels(Feeling.Sad),
                Pill("stream", 0, -350, 1700, 170, "#6CC0F4"),
                Pic("🧊", -480, -290, 200),
                Pic("🧊", 500, -290, 200))),
        ("Two men / carry / the piano.",
            Page(Place.Street,
                Pic("🎹", 0, -90, 700),
                Friend("dad", -480, Pose.Push, 1.15f).AtIt(),
                Friend("grandpa", 480, Pose.Pull, 1.15f).AtIt(),
                Friend("grandma", 0, Pose.Sit, .8f, 60))),
        ("The women / build / a bridge.",
            Page(Place.River,
                Pic("broken-bridge", 40, -60, 900),
                Friend("mum", -620, Pose.Hold, 1.1f, holds: "🔨"),
                Friend("grandma", 680, Pose.Hold, 1.1f, holds: "🪚"),
                Pic("🦆", -330, 40, 220).Moves(-130, 10, .4f, 3))),
        ("Wolves / sing / at / night.",
            Page(Place.Night, Friend("🐺", -500, Pose.Sing, 1.15f), Pic("🎼", 0, -220, 340), Friend("🐺", 500, Pose.Sing, 1.15f))),
        ("Can / I / bring / some friends?",
            Page(Place.Farm,
            [
                Pic("🪿", -560, -80, 560),
                Pic("📱", -760, 40, 190),
                .. InRows(40, 10, 115, 190, 330, -20).Select(at => Pic("🪿", at.X, at.Y, 180)),
            ])),
        ("Brush / your / teeth, / Fox!",
            Page(Place.Bathroom,
                Friend("mum", -420, Pose.Point, 1.15f),
                Friend("fox", 260, Pose.Bow, 1.15f).Feels(Feeling.Shy),
                Pic("🪥", 520, -150, 330))));
}
