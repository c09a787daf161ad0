/*
 * Builds the eight activities of a lesson on ages, set around Great-grandma's ninety-fourth
 * birthday. Each V method hands its lines, pictures and answers to a shared kind of activity and
 * returns the node it gets back. V4 first makes its part and tells it the lines, and V8 changes
 * the finished scene before returning it. The ages are written out again in each activity, in
 * words and in figures, so a new age must be carried through them all.
 */
namespace Kestova.Camps;

/// <summary>Great-grandma is ninety-four today, and her cake is full of candles.</summary>
public sealed class C4_L08 : Lesson
{
    public override (string Title, string Emoji) Cover => ("How old is Grandma?", "👵");

    /// <summary>
    /// One place for each of the eight activities, in order, with its host at the same index below.
    /// V2 names no place itself; the living room its comment speaks of is the second entry here.
    /// </summary>
    public override Place[] Places => [Place.Party, Place.LivingRoom, Place.Garden, Place.LivingRoom, Place.Classroom, Place.Party, Place.Garden, Place.Room];

    public override string[] Hosts => ["mei", "jun", "grandpa", "mei", "owl", "mei", "jun", "mei"];

    /// <summary>
    /// Also the name under which Great-grandma speaks in V1. The same emoji pictures Grandma in V2,
    /// V4 and V8, so the hat in Granny is what tells the two apart.
    /// </summary>
    const string granny = "👵🏻";

    static Node Granny(float x, Pose pose = Pose.Stand, float size = 1) => Friend(granny, x, pose, size, wears: "👒");

    static readonly Word[] words =
    [
        new("young", "👧🏻", "I am young. I am only seven.", "She is only seven! Is she young or old?"),
        new("old", "👴", "Grandpa is old. He is seventy-one.", "He has white hair. Is he young or old?"),
        new("year", "📅", "A year has twelve months.", "It has twelve months. What is it?"),
        new("great-grandma", "great-grandma", "Great-grandma is Grandma's mum.", "She is Grandma's mum. Who is she?"),
        new("great-grandpa", "great-grandpa", "Great-grandpa is Grandma's dad.", "He is Grandma's dad. Who is he?"),
    ];

    /// <summary>
    /// Candles stand eight to a row, from -161 to 161 in steps of 46, and the next row is 22 lower
    /// and in front. They come .12 apart: with 16 candles and a start of .6, the last comes at 2.4.
    /// With 0 the range is empty and the cake is bare, which is how V1 shows it blown out. The cake
    /// itself comes last, to cover the candles' feet.
    /// </summary>
    static Node Cake(float x, int candles, float at = 0) => Group("cake", x, 0, 0, 0,
        [Table(0, Ground, 760, 200, "#FF9CC0"), .. Enumerable.Range(0, candles).Select(i => Big("🕯️", -161 + i % 8 * 46, 190 - i / 8 * 22, 100).Comes(at + i * .12f)), Pic("cake", 0, 30, 440)]);

    /// <summary>
    /// Two lines share each picture, so what belongs to the second line has to come late. The cake
    /// stays at 100 before and after the blowing, or it would jump between pages. The puff and its
    /// sound both start at .6, and the puff leaves at 2, just after its move ends at 1.8.
    /// </summary>
    public Node V1() => Story(
        ([("mei", "Today is Great-grandma's birthday!"), ("jun", "How old is she?")],
            Page(Place.Party, Friend("mei", -480, Pose.Cheer), Friend("jun", 0).Does(Pose.Think, 2), Granny(1200).Walks(560, 1.6f).Does(Pose.Wave, 3.6f))),
        ([(granny, "I am ninety-four years old."), ("jun", "Ninety-four! I'm only eight.")],
            Page(Place.Party, Granny(-420, Pose.Wave, 1.1f).Wearing(94), Friend("jun", 420, Pose.Cheer).Wearing(8))),
        ([("dad", "That's a lot of candles! We must all help."), ("mum", "Ninety-two, ninety-three, ninety-four!")],
            Page(Place.Kitchen, Cake(0, 16, .6f), Friend("dad", -700, holds: "🕯️"), Friend("mum", 700, holds: "🕯️"))),
        ([("mei", "Can you blow them all out, Great-grandma?"), ("grandpa", "We can help you. One, two, three …")],
            Page(Place.Party, Cake(100, 16), Granny(-620, Pose.Think), Friend("mei", 640, Pose.Point, .9f), Friend("grandpa", 1250).Walks(840, 2))),
        ([(granny, "Wait, wait! Pffffff!"), ("jun", "Wow! All of them!")],
            Page(Place.Party, Cake(100, 0), Granny(-620, Pose.Point), Big("💨", -330, 180, 260).Moves(250, 260, .6f, 1.2f).Sounds("fx:whoosh", .6f).Leaves(2), Friend("jun", 700, Pose.Cheer))),
        ([("mei", "Great-grandma, how can you do that?"), (granny, "I play the trumpet. Every day!")],
            Page(Place.Party, new Confetti(), Granny(0, size: 1.1f).Gets("🎺", 2.4f), Friend("mei", -560, Pose.Think).Does(Pose.Cheer, 3.4f), Friend("jun", 560, Pose.Cheer), Big("🎶", 280, 300, 190).Comes(3))));

    // Each is asked in the living room, where they all sit.
    public Node V2() => TellAndAsk(
    [
        new("Mum", "👩🏻", "Mum is forty-three.", "Who is forty-three?"), new("Dad", "👨🏻", "Dad is forty-five.", "Who is forty-five?"),
        new("Grandma", "👵🏻", "Grandma is sixty-nine.", "Who is sixty-nine?"), new("Grandpa", "👴🏻", "Grandpa is seventy-one.", "Who is seventy-one?"),
    ]);

    public Node V3() => Dialogue(
        ("mei", "How old are you, Grandpa?", "❓"), ("grandpa", "I'm seventy-one years old.", "number 71"),
        ("mei", "That's very old! Can you ride a bike?", "🚲"), ("grandpa", "Of course! I'm faster than the bus.", "🚌"),
        ("mei", "And how old is your bike?", "❓"), ("grandpa", "It's sixty. It's old, too!", "number 60"),
        ("mei", "Can I ride with you?", "🚲"), ("grandpa", "Yes, you can. But you must ring the bell!", "🔔"));

    /// <summary>
    /// Who is a function, so each figure is made when its page is built. Age has to repeat the
    /// number in the line, as it fills the panel beside the figure.
    /// </summary>
    public Node V4()
    {
        (Func<Node> Who, string Line, int Age)[] family =
        [
            (() => Granny(-380, Pose.Wave, 1.15f), "This is Great-grandma. She is ninety-four.", 94), (() => Friend("grandma", -380, Pose.Wave, 1.15f), "This is Grandma. She is sixty-nine.", 69),
            (() => Friend("grandpa", -380, Pose.Cheer, 1.1f), "This is Grandpa. He is seventy-one.", 71), (() => Friend("jun", -380, Pose.Wave, 1.2f), "And this is my brother Jun. He is only eight.", 8),
        ];
        var part = new C4_L08_V4();
        Tell(part, [.. family.Select(f => ("mei", f.Line))]);
        // Each claim has its picture, whether it is true, and the sentence that settles it.
        // "Grandpa is seventeen" is false because he is seventy-one, two numbers that sound alike.
        return YesOrNo(part, family.Select((f, i) => Group("page", 0, 0, World.Width, World.Height, f.Who(), Friend("mei", 780, Pose.Point, .85f), Panel("age", 260, 100, 480, 460, Color.White, new Springy(), Text($"{f.Age}", 270, 0, 0, 460, 440, Color.Purple, weight: 800)))),
            ("👵🏻", "Grandma is sixty-nine.", true, "She is sixty-nine."), ("👴🏻", "Grandpa is seventeen.", false, "He is seventy-one."), ("great-grandma", "Great-grandma is ninety-four.", true, "She is ninety-four."),
            ("👦🏻", "Jun is eighty.", false, "He is only eight."), ("👵🏻", "Grandma is young.", false, "She is old, but she can dance!"));
    }

    public Node V5() => ReadTheCard(words);

    /// <summary>
    /// Has its own list: baby and candles are not in words, while the other three repeat names and
    /// pictures from there.
    /// </summary>
    public Node V6() => NameThem([new("great-grandma", "great-grandma", "", ""), new("baby", "👶🏻", "", ""), new("year", "📅", "", ""), new("candles", "🕯️", "", ""), new("great-grandpa", "great-grandpa", "", "")]);

    public Node V7() => BalloonGame.Play<C4_L08_V7_enemy, C4_L08_V7_bullet>(new C4_L08_V7(), Place.Garden, "jun", "🎁", "🎾");

    public Node V8()
    {
        (string Name, Sprite Picture, int Age)[] family = [("Mei", "👧🏻", 7), ("Dad", "👨🏻", 45), ("Grandma", "👵🏻", 69), ("Grandpa", "👴🏻", 71), ("Great-grandma", "great-grandma", 94), ("Great-grandpa", "great-grandpa", 96)];
        // The second text of each question must match a Name in family letter for letter. Six
        // people answer ten questions, so four of them are asked for twice.
        var scene = ClosingCards([.. family.Select(f => (f.Name, f.Picture))],
            ("Who is ninety-four today?", "Great-grandma"), ("How old is Grandpa? Seventy-one! Tap him.", "Grandpa"), ("I am young. I'm only seven. Who am I?", "Mei"), ("Who is sixty-nine?", "Grandma"), ("Who is forty-five?", "Dad"),
            ("He is ninety-six years old. Who is he?", "Great-grandpa"), ("She blows out ninety-four candles! Who is it?", "Great-grandma"), ("I'm Mei's dad. How old am I? Tap me!", "Dad"), ("Who is seventy-one?", "Grandpa"), ("She is sixty-nine, and she likes dancing. Who is it?", "Grandma"));
        // Zip pairs cards and people by position, so this relies on the cards still being in the
        // order of family; otherwise a badge would show someone else's age. The badge's place
        // follows the card's size: on one 300 wide and 400 high it sits at 90, -128, low on the
        // right.
        foreach (var (card, who) in scene.Get<CardQuizPart>()!.cardTransList.Zip(family))
            card["face"].Add(Flat("age", card.Width * .3f, -card.Height * .32f, 108, 78, Color.Purple, 24).With(Text($"{who.Age}", 60, 0, 0, 108, 78, Color.White, weight: 800)));
        return scene;
    }
}
