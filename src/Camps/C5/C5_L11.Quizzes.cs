/*
 * Builds three exercises on words for hair, each a run of QuestionPages handed to AskOnPages. In
 * V6 people hide behind a wall or a curtain, in V7 a word must be read before it is drawn on a
 * friend, and in V8 a riddle points to one of three people. Person finds somebody by a hair word,
 * and the same word names the Spot and is the page's answer, so it has to be spelled alike in all
 * three.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// They hide, they lend their hair to the friends, and in the end Uncle has the chalk.
public sealed partial class C5_L11
{
    /// <summary>
    /// Indexed by a person's position on the page, so a fourth name would run past the end. The
    /// places are 580 apart and the spots 480 wide, which leaves 100 between neighbours.
    /// </summary>
    static readonly float[] Three = [-560, 20, 600];

    /// <summary>Only hair is seen behind something, until its owner is called.</summary>
    static QuestionPage Hidden(string hair, string line, string reply, Backdrop where, Func<float, Node> wall, params IReadOnlyList<string> who) => new(line, hair, View(where, 1.4f, 0, 60,
        [.. who.Select((name, i) => Spot(name, Three[i], 30, 480, 420, Person(name, Three[i], Pose.Stand, 1.5f, -760).Meant(), Person(name, Three[i], Pose.Stand, 1.5f, -760).Does(Pose.Cheer, .3f).Moves(Three[i], -580, .1f, .4f))),
            .. SideBySide(4, 520).Select(wall)]), reply);

    /// <summary>The curtain hangs so low that only chins are seen.</summary>
    static QuestionPage Behind(string hair, string line, string reply, Color cloth, params IReadOnlyList<string> who)
    {
        // Strips 150 wide at steps of 144 overlap by 6, so no gap shows. Every other one is
        // darker, which makes the folds. At y 490 a strip 700 tall ends at 490 - 350 = 140.
        Node Curtain(float y) => AsOne(SideBySide(14, 144).SelectMany((x, i) => new[] { Box(x, y, 150, 700, 40, i % 2 == 0 ? cloth : cloth.Darker(.12f)) }));
        // One node used twice: it hangs on the stage, and Instead names it in each spot. A second
        // call of Curtain would name one that isn't hanging there.
        var low = Curtain(490);
        // The curtain comes last in the list so that it hangs in front of the people.
        return new(line, hair, View(new(Place.Theatre), 1.4f, 0, 60,
            [.. who.Select((name, i) => Spot(name, Three[i], -120, 480, 560, Person(name, Three[i], Pose.Stand, 1.4f).Meant(), new Instead { of = low }, Person(name, Three[i], Pose.Bow, 1.4f).Does(Pose.Cheer, .9f))), low]), reply);
    }

    /// <summary>
    /// A beard or moustache is on the face, so those two pages use the low curtain instead of a
    /// wall. The right one stands in the middle, left, right, middle, left, right: each place
    /// twice, so that the place gives nothing away.
    /// </summary>
    public Node V6() => AskOnPages(Place.Garden, "mei",
        Hidden("red hair", "Who has red hair?", "That's my teacher. Good morning!", new(Place.Garden), x => Pic("fence", x, -300, 640).Floating(), "curly hair", "red hair", "white hair"),
        Hidden("blond hair", "Who has blond hair?", "That's our doctor. Say aah!", new(Place.Snow), x => Pic("snowdrift", x, -380, 1000).Floating(), "blond hair", "red hair", "beard"),
        Hidden("white hair", "Who has white hair?", "That's Grandma's friend. Here comes cake!", new(Place.Park), x => Near("bush", x, -330, 800), "moustache", "blond hair", "white hair"),
        Behind("beard", "Who has a beard?", "That's Uncle. Don't draw him, Fox!", "#B54BC9", "red hair", "beard", "no hair"),
        Behind("moustache", "Who has a moustache, but no beard?", "That's the baker. It smells of bread!", "#E5484D", "moustache", "no hair", "beard"),
        Hidden("curly hair", "Who has curly hair?", "That's my aunt. Birds love her hair!", new(Place.Farm), x => Near("roses", x, -330, 800), "no hair", "moustache", "curly hair"));

    /// <summary>As soon as its word is read, Fox has drawn that on somebody.</summary>
    static QuestionPage Draws(string line, string others, string told, Backdrop where, Func<Node> who, Func<Node, Node> gets)
    {
        // The helpers passed as gets add hair to the very node they are given. So who is called
        // twice: this figure stays plain, and the second one is changed.
        var plain = who();
        // Instead must name the same plain node that stands in the view, or both figures would be
        // seen at once.
        return ToRead(line, others, told, View(where, 1.4f, 0, 60, Friend("fox", -640, Pose.Point, 1.15f, -430, Chalk).FacingRight(), plain), new Instead { of = plain }, gets(who()).Feels(Feeling.Surprised));
    }

    /// <summary>
    /// The word in brackets and the helper that draws it are written separately and nothing
    /// compares them, so change both together: [red hair] goes with Curly and Red.
    /// </summary>
    public Node V7() => AskOnPages(Place.Classroom, "fox",
        Draws("Round and round goes the chalk! Panda gets [curly hair].", "red hair, beard", "Boing! Hello, curly panda!", new(Place.Classroom), () => Friend("panda", 40, Pose.Shrug, 1.4f, -450), who => Curly(who, Brown)),
        Draws("Bear wants to look like Fox. Give him [red hair]!", "white hair, moustache", "Now we're brothers, Bear!", new(Place.Forest), () => Friend("bear", 40, Pose.Shrug, 1.4f, -450), who => Curly(who, Red)),
        Draws("Princesses have hair like gold. Give Rabbit [blond hair]!", "curly hair, beard", "Look, Rabbit! You're a princess.", new(Place.Garden), () => Friend("rabbit", 40, Pose.Shrug, 1.4f, -450), who => Curly(who, Yellow)),
        Draws("Is that snow on Mouse's head? No, it's [white hair].", "red hair, moustache", "Are you a sheep, Mouse?", new(Place.Farm), () => Friend("mouse", 40, Pose.Shrug, 1.6f, -450), who => Curly(who, White)),
        Draws("Jun's chin is cold. Draw him a long [beard]!", "moustache, blond hair", "Good morning, Grandpa Jun!", new(Place.LivingRoom), () => Friend("jun", 40, Pose.Shrug, 1.4f, -450), who => Bearded(who, White)),
        Draws("Quick, draw something under Mum's nose! A [moustache]!", "beard, curly hair", "Mum! Is that you?", new(Place.Kitchen), () => Friend("mum", 40, Pose.Shrug, 1.3f, -450), WithMoustache));

    /// <summary>Three people from close by. Who is found has a little surprise.</summary>
    static QuestionPage Riddle(string line, string hair, Backdrop where, string others, int at, Func<float, IEnumerable<IPiece?>> found)
    {
        // The separator is a comma and a space. Without the space both names stay one string, and
        // Person throws for it.
        List<string> who = [.. others.Split(", ")];
        // With "white hair, curly hair" and at = 1 the row becomes white, red, curly, and red hair
        // stands at x = 20. With two others, at may be 0 to 2.
        who.Insert(at, hair);
        // Only the right person's spot gets a surprise, built around that person's x; the others
        // get an empty list.
        return new(line, hair, View(where, 1.4f, 0, 60, who.Select((name, i) => Spot(name, Three[i], -70, 480, 700, Person(name, Three[i]), name == hair ? found(Three[i]) : []))));
    }

    /// <summary>
    /// Surprises are placed relative to x, so they follow when at changes: the duck over the bald
    /// man at 600 comes down to 590. The person is built again inside each surprise, in a new pose.
    /// White hair, beard and red hair are asked twice, with different riddles.
    /// </summary>
    public Node V8() => WithCounter(AskOnPages(Place.Park, "fox",
            Riddle("Her hair is red, like Fox's tail.", "red hair", new(Place.Forest), "white hair, curly hair", 1, x => [Person("red hair", x, Pose.Dance), Friend("fox", x + 290, Pose.Dance, .9f, -470).Feels(Feeling.Laughs)]),
            Riddle("Two birds want to live in her black curls.", "curly hair", new(Place.Garden), "moustache, blond hair", 1, x => [Person("curly hair", x, Pose.Explain).Feels(Feeling.Happy),
                Pic("🐦", x - 300, 500, 170).Floating().Moves(x - 90, 400, .1f, .5f), Pic("🐦", x + 300, 500, 170).Mirrored().Floating().Moves(x + 90, 405, .3f, .5f)]),
            Riddle("He has a beard. Who lives in it?", "beard", new(Place.LivingRoom, Mood.Evening), "no hair, moustache", 2, x => [Person("beard", x, Pose.Laugh).Behind(Pic("🐭", 0, 0, 0), .46f, .38f)]),
            Riddle("Her hair was black. Now it's white.", "white hair", new(Place.Kitchen), "curly hair, blond hair", 1, x => [Person("white hair", x, Pose.Hold, holds: "🍰").Feels(Feeling.Proud)]),
            Riddle("Hair under his nose, but none on his chin!", "moustache", new(Place.Restaurant), "beard, red hair", 0,
                x => [Person("moustache", x, Pose.Eat, holds: "🍜").Feels(Feeling.Yummy), Pic("💦", x + 190, 0, 170).Floating().Comes(.3f)]),
            Riddle("He doesn't need a comb.", "no hair", new(Place.Beach), "beard, curly hair", 2, x => [Person("no hair", x, Pose.Cheer), Pic("🦆", x, 480, 230).Floating().Moves(x - 10, 320, .1f, .4f)]),
            Riddle("Her hair is yellow, like Pip.", "blond hair", new(Place.Farm), "white hair, moustache", 1, x => [Person("blond hair", x, Pose.Wave), Friend("pip", x, Pose.Cheer, .42f, 600).Meant().Moves(x, 345, .1f, .4f)]),
            Riddle("Is that a cloud on her head? No!", "white hair", new(Place.Hills), "red hair, no hair", 0, x => [Person("white hair", x, Pose.Laugh), Pic("☁️", x + 500, 420, 400).Floating().Moves(x + 60, 380, .1f, .8f)]),
            Riddle("Half of his face is hair.", "beard", new(Place.Snow), "curly hair, no hair", 1, x => [Person("beard", x, Pose.Comb)]),
            Riddle("Carrots have the same colour as her hair.", "red hair", new(Place.Market), "blond hair, white hair", 2,
                x => [Person("red hair", x, Pose.Hold, holds: "🥕"), Friend("rabbit", x - 270, Pose.Beg, .95f, -470).Feels(Feeling.Hungry)])),
            View(new(Place.Classroom), 1.4f, 0, 60, Person("beard", -420, Pose.Hold, 1.35f, holds: Chalk).Feels(Feeling.Laughs),
                WithMoustache(Bearded(Curly(Friend("fox", 400, Pose.Shrug, 1.4f, -450), White), White)).Feels(Feeling.Surprised)))
        .Ends("fox", "Uncle! Give me back my chalk!");
}
