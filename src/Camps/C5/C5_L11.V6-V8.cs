/*
 * Builds the three last exercises on hair: people hidden behind things (V6), hair drawn on friends
 * after its word is read (V7), and ten riddles with a counter and a closing scene (V8). Each has
 * its own page builders, and AskOnPages strings the pages together. The rule they share is that a
 * figure which changes is made twice, once as it waits and once as it is after the answer, because
 * the helpers for hair and feelings work on the node they get. In V6 people stand at the places in
 * Three; V7 and V8 give their own places and fit the view with AtFoot.
 */
namespace Kestova.Camps;

// They hide, they lend their hair to the friends, and in the end Uncle has the chalk.
public sealed partial class C5_L11
{
    /// <summary>
    /// Hidden and Behind take the x of a person from here by position in the list, so a page can
    /// have three names at most. At 580 apart, spots 480 wide don't touch.
    /// </summary>
    static readonly float[] Three = [-560, 20, 600];

    /// <summary>Only hair is seen behind something, until its owner is called.</summary>
    static QuestionPage Hidden(string hair, string line, string reply, Backdrop where, Func<float, Node> wall, params IReadOnlyList<string> who) => new(line, hair, View(where, 1.4f, 0, 60,
        [.. who.Select((name, i) => Spot(name, Three[i], 30, 480, 420, Person(name, Three[i], Pose.Stand, 1.5f, -760).Meant(), Person(name, Three[i], Pose.Stand, 1.5f, -760).Does(Pose.Cheer, .3f).Moves(Three[i], -580, .1f, .4f))),
            .. SideBySide(4, 520).Select(wall)]), reply);

    /// <summary>The curtain hangs so low that only chins are seen.</summary>
    static QuestionPage Behind(string hair, string line, string reply, Color cloth, params IReadOnlyList<string> who)
    {
        // The strips are 150 wide and 144 apart, so they overlap by 6 and leave no gap. Odd strips
        // are darker and look like folds.
        Node Curtain(float y) => AsOne(SideBySide(14, 144).SelectMany((x, i) => new[] { Box(x, y, 150, 700, 40, i % 2 == 0 ? cloth : cloth.Darker(.12f)) }));
        // Hangs with its middle at 490 and is 700 tall, so its lower edge is at 140 and faces
        // above that are covered. It is one node on purpose: each spot's Instead names it, and it
        // must be the one on the stage.
        var low = Curtain(490);
        // The curtain is added after the people so that it is in front of them. Whoever is found
        // bows at first and then cheers, with the curtain gone.
        return new(line, hair, View(Place.Theatre, 1.4f, 0, 60,
            [.. who.Select((name, i) => Spot(name, Three[i], -120, 480, 560, Person(name, Three[i], Pose.Stand, 1.4f).Meant(), new Instead { of = low }, Person(name, Three[i], Pose.Bow, 1.4f).Does(Pose.Cheer, .9f))), low]), reply);
    }

    /// <summary>
    /// Each hair word is asked once, and the right person stands twice in each of the three places.
    /// The moustache page also has the bearded man, which is why its question rules out a beard.
    /// EmptiesTheFrame puts a question mark into the frame at each question, since the person found
    /// last would otherwise look like the one asked for now.
    /// </summary>
    public Node V6() => TapAndSee(Then.GoesUp, () => AskOnPages(Place.Garden, "mei",
        Hidden("red hair", "Who has red hair?", "That's my teacher. Good morning!", new(Place.Garden), x => Pic("fence", x, -300, 640), "curly hair", "red hair", "white hair"),
        Hidden("blond hair", "Who has blond hair?", "That's our doctor. Say aah!", new(Place.Snow), x => Pic("snowdrift", x, -380, 1000), "blond hair", "red hair", "beard"),
        Hidden("white hair", "Who has white hair?", "That's Grandma's friend. She bakes good cakes!", new(Place.Park), x => Near("bush", x, -330, 800), "moustache", "blond hair", "white hair"),
        Behind("beard", "Who has a beard?", "That's my uncle. Don't draw him, Fox!", "#B54BC9", "red hair", "no hair", "beard"),
        Behind("moustache", "Who has a moustache, but no beard?", "That's the baker. He smells of bread!", "#E5484D", "no hair", "moustache", "beard"),
        Hidden("curly hair", "Who has curly hair?", "That's my aunt. Birds love her hair!", new(Place.Farm), x => Near("roses", x, -330, 800), "curly hair", "no hair", "moustache"))).With(new EmptiesTheFrame());

    /// <summary>As soon as its word is read, Fox has drawn that on somebody.</summary>
    static QuestionPage Draws(string line, string others, string told, Backdrop where, float zoom, Node fox, Node plain, Node drawn, params IEnumerable<IPiece?> there) =>
        ToRead(line, others, told, View(where, zoom, 0, AtFoot(zoom), [.. there, fox, plain]), new Instead { of = plain }, drawn);

    /// <summary>
    /// Gives the view's height for a zoom, so that Draws and Riddle needn't pass both: 1.2 gives
    /// 32, 1.4 gives 44 and 1.5 gives 50.
    /// </summary>
    static float AtFoot(float zoom) => 60 * zoom - 40;

    /// <summary>
    /// Keeps Mum's place and size the same in both poses, so that she doesn't jump when the
    /// sleeping figure is replaced by the one with the moustache.
    /// </summary>
    static Node Sits(Pose pose = Pose.Sit) => Friend("mum", 60, pose, 1.3f, -440);

    // She looks out of its window.
    static Node Tower(Node rabbit)
    {
        // The rabbit handed in has to stand at the same x, 130, or it would miss the window. The
        // heights of wall and stones are reckoned from the sill.
        const float x = 130, sill = -70;
        Color stone = "#EBD9BC";
        // Two stones to a row, left and right in turn, with rows 115 apart. The remainder varies
        // the distance: stone 0 is 150 to the left, stone 1 is 187 to the right, stone 2 is 224 to
        // the left. It is reckoned and not random because the tower is built twice and must look
        // the same after the swap.
        var stones = Enumerable.Range(0, 8).Select(i => Box(x + (i % 2 * 2 - 1) * (150 + i * 37 % 90), sill - 80 - i / 2 * 115, 150, 74, 22, stone.Darker(.08f), stone.Darker(.16f)));
        // The order makes the depth: window, rabbit, then the lower wall over its legs. That wall
        // reaches up to -90 and the window down to -120, and the sill, from -100 to -40, covers
        // the seam.
        return AsOne([Box(x, 0, 660, 1300, 30, stone, stone.Darker(.12f)), Box(x, 190, 470, 620, 230, "#6A5A8C", "#8E7BB5"), rabbit,
            Box(x, sill - 330, 640, 620, 20, stone, stone.Darker(.12f)), .. stones, Box(x, sill, 560, 60, 26, "#FFF3DC", "#D9C19A")]);
    }

    // It's so long that it reaches down to Fox.
    static Node Plait() => AsOne(Enumerable.Range(0, 9).Select(i => Oval(-40 - i * 8, -20 - i * 50, 92, 82, "#FFE6A6", "#E0AE4C")));

    /// <summary>
    /// On each page the last two figures are the friend before and after, and they must agree in
    /// place and size, or the friend would jump. The figure before them needn't be Fox: with Mouse
    /// it is the sheep. What follows the two, like the sofa, is drawn behind them. The word in
    /// brackets must match the helper used on the second figure.
    /// </summary>
    public Node V7() => AskOnPages(Place.Classroom, "fox",
        // From a pile of books he reaches the largest head.
        Draws("Round and round goes the chalk! Panda is getting [curly hair].", "red hair, white hair", "Boing! Hello, curly panda!", new(Place.Library), 1.5f,
            AsOne(Pic("📚", -640, -300, 460), Fox(-700, Pose.Point, .95f, -150).FacingRight()),
            Friend("panda", 60, Pose.Read, 1.6f, -520), Curly(Friend("panda", 60, Pose.Shrug, 1.6f, -520), Brown).Feels(Feeling.Surprised)),
        Draws("Bear wants to look like Fox. Give him [red hair]!", "white hair, curly hair", "Now we're brothers, Bear!", new(Place.Forest, Mood.Evening), 1.4f,
            Fox(330, Pose.Point, 1.2f, -430),
            Friend("bear", -380, Pose.Beg, 1.5f, -460).FacingRight(), Curly(Friend("bear", -380, Pose.Dance, 1.5f, -460), Red).Feels(Feeling.Happy)),
        Draws("Princesses have hair like gold. Give Rabbit [blond hair]!", "curly hair, red hair", "Look, Rabbit! You're a princess.", new(Place.Castle), 1.3f,
            Fox(-560, Pose.PointUp, 1.05f, -430).FacingRight(),
            Tower(Friend("rabbit", 130, Pose.Wave, 1.25f, -330)), AsOne(Tower(Curly(Friend("rabbit", 130, Pose.Cheer, 1.25f, -330), Yellow)), Plait())),
        Draws("Mouse wants to look like the sheep. Give her [white hair]!", "red hair, blond hair", "Are you a sheep, Mouse?", new(Place.Farm), 1.5f,
            Friend("🐑", -620, Pose.Stand, 1.6f, -430).FacingRight(),
            Friend("mouse", 130, Pose.Beg, 1.5f, -430), Curly(Friend("mouse", 130, Pose.Shrug, 1.5f, -430), White).Feels(Feeling.Surprised)),
        Draws("My chin is cold. Draw me a big white [beard]!", "moustache, nose", "Now you're warm, Grandpa Jun!", new(Place.Snow, Mood.Evening | Mood.Snow), 1.4f,
            Fox(-640, Pose.Kneel, 1.25f, -430).FacingRight().Wears(Clothes.Scarf),
            Friend("jun", 60, Pose.Mouth, 1.6f, -480).Feels(Feeling.Worried).Trembles(), Bearded(Friend("jun", 60, Pose.Cheer, 1.6f, -480), White).Feels(Feeling.Happy)),
        Draws("Quick, draw something between Mum's nose and her mouth! A [moustache]!", "beard, hat", "Mum! Is that you?", new(Place.LivingRoom, Mood.Evening), 1.3f,
            Fox(-620, Pose.Point, 1.1f, -430).FacingRight().Feels(Feeling.Laughs),
            Sits().Feels(Feeling.Asleep), WithMoustache(Sits(Pose.Comb)).Feels(Feeling.Surprised), Furniture("sofa", 60, -250, 1.5f)));

    /// <summary>Three people are busy there. Who is found has a little surprise.</summary>
    static QuestionPage Riddle(string line, string hair, Backdrop where, float zoom, IReadOnlyList<(string Hair, Func<Node> Who)> busy, IEnumerable<IPiece?> found, Node? before = null) =>
        new(line, hair, View(where, zoom, 0, AtFoot(zoom), [.. busy.Select(person =>
        {
            // A figure is made first just to be measured, so the spot fits any pose and size
            // without numbers of its own.
            var waits = person.Who();
            // A figure's position is at its feet and a spot's in its middle, hence half the height
            // on top: feet at -430 and a height of 800 give -30. Only the right person is made a
            // second time, happy and with the surprise; the others get an empty list. What is
            // passed as before comes last and so stands in front, like the restaurant's table.
            return Spot(person.Hair, waits.Position.X, waits.Position.Y + waits.Height / 2, waits.Width, waits.Height, waits, person.Hair == hair ? [person.Who().Feels(Feeling.Happy), .. found] : []);
        }), before]));

    /// <summary>
    /// A further person for the riddle, joined to the page with Or. There is nothing for it to show
    /// when tapped, so its hair must not be the answer.
    /// </summary>
    static Node Another(string hair)
    {
        // Stands still in the middle at the default size of Busy, and its spot is measured just as
        // in Riddle.
        var waits = Person(hair, 0, Pose.Stand, 1.2f, -430);
        return Spot(hair, 0, waits.Position.Y + waits.Height / 2, waits.Width, waits.Height, waits);
    }

    /// <summary>
    /// Returns a function and not a figure, because Riddle needs the right person twice and one
    /// node can't be both. It also means that a wrong hair word throws only when the page is built.
    /// </summary>
    static (string, Func<Node>) Busy(string hair, float x, Pose pose, float size = 1.2f, float y = -430, Sprite? holds = null) => (hair, () => Person(hair, x, pose, size, y, holds));

    /// <summary>
    /// Here the surprises have fixed places, so they must be moved along with their person: the
    /// duck comes down at 30 for the man at 40, the cloud at -560 for the woman there. The
    /// white-haired woman with the cake has an empty list and is simply happy. The restaurant page
    /// is the only one without Another; it has a table in front instead. At the end Fox wears all
    /// three kinds of hair, and Uncle holds the chalk.
    /// </summary>
    public Node V8() => WithCounter(AskOnPages(Place.Park, "fox",
            Riddle("Her hair is red, like Fox's tail.", "red hair", new(Place.CampSite, Mood.Evening), 1.3f,
                [Busy("white hair", -600, Pose.SitOnTheGround, 1.35f), Busy("red hair", 30, Pose.PlayTheGuitar, 1.25f, -330), Busy("curly hair", 620, Pose.Drink, 1.3f)],
                [Friend("fox", -270, Pose.Dance, .95f, -440).Feels(Feeling.Laughs)]).Or(Another("blond hair")),
            Riddle("Two birds want to live in her black curls.", "curly hair", new(Place.Garden), 1.4f,
                [Busy("moustache", -620, Pose.Wave, 1.3f, -450), Busy("blond hair", -90, Pose.Plant, 1.15f, -330), Busy("curly hair", 640, Pose.Water, 1.35f, -470)],
                [Pic("🐦", 300, 540, 170).Moves(560, 330, .1f, .5f), Pic("🐦", 900, 540, 170).Mirrored().Moves(740, 335, .3f, .5f)]).Or(Another("white hair")),
            Riddle("He has a beard, and somebody lives in it!", "beard", new(Place.LivingRoom, Mood.Evening), 1.3f,
                [Busy("no hair", -620, Pose.PlayThePiano, 1.15f), Busy("beard", 80, Pose.Read, 1.35f, -450), Busy("moustache", 660, Pose.Sweep, 1.1f, -380)],
                [Pic("🐭", 62, 125, 160).Comes(.2f)]).Or(Another("curly hair")),
            Riddle("Her hair is white, like snow.", "white hair", new(Place.Kitchen), 1.4f,
                [Busy("blond hair", -640, Pose.Phone, 1.3f, -450), Busy("curly hair", 90, Pose.Cook, 1.1f, -380), Busy("white hair", 640, Pose.Hold, 1.4f, -480, "🍰")],
                []).Or(Another("red hair")),
            Riddle("Hair under his nose, but none on his chin!", "moustache", new(Place.Restaurant, Mood.Evening), 1.4f,
                [Busy("beard", -640, Pose.Drink, 1.35f, -560), Busy("moustache", 10, Pose.Eat, 1.4f, -540, "🍜"), Busy("red hair", 610, Pose.Eat, 1.35f, -560, "🍕")],
                [Pic("💦", 230, 60, 190).Comes(.3f)], Views.LongTable(-300, "#FFD9A8")),
            Riddle("He doesn't need a comb.", "no hair", new(Place.Beach), 1.2f,
                [Busy("curly hair", -620, Pose.Comb, 1.35f, -440), Busy("no hair", 40, Pose.Row, 1.05f, -330), Busy("beard", 660, Pose.SitOnTheGround, 1.4f, -440)],
                [Pic("🦆", 40, 540, 210).Moves(30, 375, .1f, .4f)]).Or(Another("moustache")),
            Riddle("Her hair is as yellow as Pip.", "blond hair", new(Place.Farm), 1.3f,
                [Busy("white hair", -620, Pose.Carry, 1.2f), Busy("blond hair", 60, Pose.RideAHorse, 1.15f, -400), Busy("moustache", 680, Pose.Sweep, 1.1f)],
                [Friend("pip", 60, Pose.Cheer, .42f, 600).Meant().Moves(60, 345, .1f, .4f)]).Or(Another("red hair")),
            Riddle("Is that a cloud on her head? No!", "white hair", new(Place.Mountains), 1.3f,
                [Busy("white hair", -560, Pose.Explain, 1.35f, -480), Busy("red hair", 130, Pose.TakeAPhoto, 1, -330), Busy("no hair", 650, Pose.UseATelescope, 1.2f)],
                [Pic("☁️", 0, 460, 400).Moves(-560, 400, .1f, .8f)]).Or(Another("blond hair")),
            Riddle("Half of his face is hair.", "beard", new(Place.Snow), 1.3f,
                [Busy("curly hair", -640, Pose.Skate, 1.1f, -400), Busy("beard", 60, Pose.Hold, 1.45f, -500, "🐧"), Busy("no hair", 680, Pose.Shrug, 1.15f, -400)],
                [.. SideBySide(3, 90).Select((x, i) => Pic("❄️", 40 + x, 500, 90).Moves(40 + x, i == 1 ? 10 : 50, i * .15f, .5f))]).Or(Another("moustache")),
            Riddle("Carrots are the same colour as her hair.", "red hair", new(Place.Market), 1.4f,
                [Busy("blond hair", -580, Pose.Phone, 1.3f, -450), Busy("white hair", 30, Pose.Eat, 1, -330, "🍎"), Busy("red hair", 600, Pose.Hold, 1.4f, -480, "🍐")],
                [Friend("rabbit", 290, Pose.Hold, .95f, -450, "🥕").Feels(Feeling.Happy)]).Or(Another("curly hair"))),
            View(Place.Classroom, 1.4f, 0, 60, Person("beard", -420, Pose.Hold, 1.35f, holds: Chalk).Feels(Feeling.Laughs),
                WithMoustache(Bearded(Curly(Friend("fox", 400, Pose.Shrug, 1.4f, -450), White), White)).Feels(Feeling.Surprised)))
        .Ends("fox", "Uncle! Give me back my chalk!");
}
