/*
 * Builds a quiz of eight pictures, in which a three-part sentence is put together by touching who
 * is meant, then a way such as "underneath", then the place. One table holds the questions, and
 * its order is the key: turned pictures, speakers, ways on offer and components all go by a
 * question's index. V9 mirrors some pictures with their choices, hands the problems and three
 * groups of choices to the quiz node, and lays pages and groups into one scene. While it runs,
 * WhileWordsAreFound reads the quiz's gridIndex to change the picture, and the other two
 * components set out the choices for the question asked.
 */
namespace Kestova.Camps;

// Two toys are in each picture, each in a place of its own. Who is asked for is touched, then how it is there, then where.
public sealed partial class C9_L13
{
    /// <summary>
    /// The three parts of Answer, divided by commas, recur word for word as one of the Who choices,
    /// one of the ways and one of the Where choices, and Ways has to contain the number of the
    /// right way. For the skating robot "3,1,2" offers "in the middle of", "underneath" and "on top
    /// of", and 2 is the one in the answer. Each entry brings exactly two Who and three Where,
    /// because the groups further down are divided by those numbers. The sulking teddy and the two
    /// cats are made before the table, since the same node both stands in a picture and is named by
    /// an Instead.
    /// </summary>
    public Node V9()
    {
        // These change their minds when the light is on again.
        Node sulks = Friend("teddy", 290, Pose.Shrug, 1.4f, -400), naps = Friend("🐈", 230, Pose.Sleep, 1, -330), hides = Friend("🐈", 270, Pose.Sleep, .65f, -400);
        // "above" is 0, "underneath" 1, "on top of" 2, "in the middle of" 3. Some pictures are turned round, so that who is asked for isn't always on the left.
        (string Line, string Answer, string Ways, Node[] Who, Node[] Where, Node Page)[] asked =
        [
            ("Who is skating?", "The robot is,on top of,the globe.", "3,1,2",
                [Choice("The robot is", -520, 260, 420, 380, 370, 70), Choice("The doll is", 200, -220, 560, 340, 0, 400)],
                [Side("the globe.", 0), Side("the table.", 1), Side("the box.", 2)],
                OnTheShelf(Dolly(200, Pose.SitOnTheGround, .75f, -400), Bridge(200, 20, 620), Goes(-520,
                    Pic(TheGlobe, -520, -130, 540),
                    Friend("robot", -520, Pose.Skate, .62f, 65),
                    [Friend("robot", -520, Pose.Skate, .62f, 65).Bobs(60, 0, .1f).Bobs(-60, 0, .8f)],
                    [Friend("🐧", -850, Pose.Cheer, .75f, -400), Snowflakes()],
                    View(Place.Snow, Mood.Night, 1.3f, 0, 40, Pic(TheGlobe, 0, -130, 780), Friend("robot", 0, Pose.Skate, .62f, 165).Bobs(90, 0, .1f).Bobs(-90, 0, .8f),
                        Friend("🐧", -640, Pose.Clap, 1.3f, -400), Friend("🐧", 640, Pose.Cheer, 1.3f, -400), Snowflakes())))),
            ("Who is having a picnic?", "The doll is,underneath,the train.", "1,3,2",
                [Choice("The doll is", -510, -180, 420, 420, 350, 90), Choice("The dinosaur is", 330, 160, 420, 380, -160, 250)],
                [Side("the train.", 2), Side("the box.", 0), Side("the globe.", 1)],
                ByTheLamp(Pic("📦", 330, -200, 400), Friend(Rex, 330, Pose.Stand, .75f, -30), Goes(-400,
                    AsOne(Bridge(-400, 110, 800), Pic("🚂", -570, 305, 330), Pic("🚃", -220, 290, 300), Pic("🥪", -210, -300, 220)),
                    Dolly(-510, Pose.SitOnTheGround, .95f, -400),
                    [Dolly(-510, Pose.SitOnTheGround, .95f, -400).Feels(Feeling.Hungry), Pic("🧃", -700, -300, 190), Pic("🍰", -90, -300, 190)],
                    [Friend("🐜", 50, Pose.Run, .7f, -390), Friend("🐜", 300, Pose.Run, .6f, -400)],
                    View(Place.Park, Mood.Evening, 1.3f, 0, 40, Bridge(0, 150, 1560), Pic("🚂", -480, 350, 360).Moves(-560, 350), Pic("🚃", -110, 335, 330), Pic("🚃", 240, 335, 330),
                        Dolly(-400, Pose.Shout, .8f, -400), AsOne(Pic("🥪", 120, -40, 380).Floating(), Friend("🐜", -20, Pose.Carry, .75f, -390), Friend("🐜", 260, Pose.Carry, .75f, -390)).Moves(260, 0, .3f, 2))))),
            ("Who is going round and round?", "The duck is,in the middle of,the merry-go-round.", "2,3,0",
                [Choice("The duck is", -430, -130, 420, 420, 0, -170), Choice("The frog is", 290, 130, 400, 400, 0, 260)],
                [Side("the merry-go-round.", 1), Side("the drum.", 0), Side("the table.", 2)],
                AtTheParty(Drum(290), Friend("🐸", 290, Pose.Stand, .65f, -60).Floating(), Goes(-430,
                    AsOne(),
                    MerryGoRound(-430, 0, 880, Ducky(0, -110, 360)),
                    [MerryGoRound(-430, 0, 880, Ducky(0, -110, 360).Bobs(0, 70, .1f).Bobs(0, 70, .8f))],
                    [Pic("🎶", -800, 330, 230), Pic("🎶", 60, 330, 260), Pic("🎶", 480, 350, 230)],
                    View(Place.Circus, Mood.Night, 1.2f, 0, 20, MerryGoRound(0, -10, 1020, Ducky(0, -110, 470).Bobs(0, 70, .1f).Bobs(0, 70, .8f)),
                        Firework(-740, 200, 420, Color.Yellow, .3f), Firework(740, 200, 420, Color.Red, .8f))))),
            ("Who is snoring?", "The dinosaur is,on top of,the lamp.", "2,1,3",
                [Choice("The dinosaur is", -430, 300, 560, 300, 520, 90), Choice("Teddy is", 290, -230, 420, 340, 0, 390)],
                [Side("the lamp.", 1), Side("the table.", 2), Side("the door.", 0)],
                Moonlit(Table(290, -390, 620, 480), sulks, Goes(-430,
                    Lamp(-430, 620),
                    Friend(Rex, -430, Pose.Sleep, .85f, 185).Meant(),
                    [Friend(Rex, -430, Pose.Sleep, .85f, 185).Meant().Bobs(0, 30, .1f).Bobs(0, 30, .9f), Pic("💤", -60, 400, 260)],
                    [new Instead { of = sulks }, Friend("teddy", 290, Pose.Ears, 1.5f, -400), Pic("💤", 330, 350, 330), Pic("💤", 480, 180, 260)],
                    Moonlit(Pic("lamp", 0, -340, 960), Friend(Rex, 0, Pose.Sleep, 1.25f, 60).Meant(), Friend("teddy", -90, Pose.Lie, .8f, 300).Floating().Meant(),
                        Dolly(-680, Pose.Hush, 1, -400), Friend("robot", 680, Pose.Hush, 1, -400))))),
            ("Who says \"cuckoo\"?", "The bird is,above,the door.", "3,1,0",
                [Choice("The bird is", -470, 310, 400, 340, 390, 0), Choice("The cat is", 230, -160, 420, 440, 0, 230)],
                [Side("the door.", 0), Side("the carpet.", 1), Side("the lamp.", 2)],
                Corner("#5B8FB5", "#C99A86", 700, [.. Carpet(230, -330, 780), naps, Goes(-470,
                    Stretched("scenery/door", -470, -135, 380, 530),
                    Pic("cuckoo-clock", -470, 310, 350),
                    [Pic("cuckoo-clock", -470, 310, 350).Wobbles(9, .1f).Wobbles(9, .8f), Pic("🐦", -170, 320, 260)],
                    [new Instead { of = naps }, Friend("🐈", 230, Pose.Jump, 1.1f, -230).Feels(Feeling.Scared).Meant(), Pic("🎶", 60, 330, 230)],
                    Corner("#5B8FB5", "#C99A86", -640, Stretched("scenery/door", 0, -270, 520, 560), Pic("cuckoo-clock", 0, 250, 500), Pic("🐦", 420, 230, 360).Bobs(0, 60, .1f).Bobs(0, 60, .8f),
                        Friend("🐈", -560, Pose.Jump, 1.4f, -250).Feels(Feeling.Scared).Meant()))])),
            ("<by=bear>What do I smell with?", "My nose is,in the middle of,my face.", "2,1,3",
                [Choice("My nose is", -216, 96, 190, 150, -500, -10), Choice("The butterfly is", 130, 110, 260, 240, 130, 200)],
                [Side("my face.", 2), Side("my hand.", 0), Side("my foot.", 1)],
                View(Place.Bedroom, Mood.Evening, 2, 0, 60, Goes(null,
                    Friend("bear", -300, Pose.Shrug, 1.7f, -620),
                    Pic("🦋", 130, 110, 220),
                    [Pic("🦋", 130, 110, 220), Glow(-216, 96, 420), Oval(-216, 100, 124, 100, "#FF7A78", "#D93A4A")],
                    [Pic("🌸", 420, 330, 260), Pic("🌸", 430, -40, 330), Pic("🌸", -800, -200, 330)],
                    View(Place.Bedroom, Mood.Evening, 1.6f, 0, 60, Friend("bear", -200, Pose.Sneeze, 1.7f, -620), Pic("💨", 330, 60, 420).Moves(520, 60), Pic("🦋", 420, 250, 300).Moves(760, 330, .1f, 1))))),
            ("<by=mei>What is in my hair?", "My bow is,on top of,my head.", "1,2,3",
                [Choice("My bow is", -400, 330, 320, 240, 380, 0), Choice("My cat is", 270, -260, 400, 260, 0, 450)],
                [Side("my head.", 2), Side("my chair.", 1), Side("my hand.", 0)],
                View(Place.Bedroom, 1.6f, 200, 60, Pic("🪑", 270, -100, 600), hides, Goes(-400,
                    AsOne(),
                    Friend("mei", -400, Pose.Comb, 1.25f, -500, wears: "🎀"),
                    [Friend("mei", -400, Pose.Wave, 1.25f, -500, wears: "🎀")],
                    [new Instead { of = hides }, Friend("🐈", 450, Pose.Sit, .9f, -400)],
                    View(Place.Bedroom, 1.8f, -200, 60, Friend("mei", -260, Pose.Cheer, 1.3f, -560), Pic("🎀", -260, 280, 480), Friend("🐈", 430, Pose.Sit, 1.4f, -400), Pic("🎀", 410, 130, 260))))),
            ("Who has eight legs?", "The spider is,above,my head.", "0,3,1",
                [Choice("The spider is", -430, 350, 360, 260, 400, 0), Choice("My dog is", 230, -60, 420, 380, 0, 230)],
                [Side("my head.", 0), Side("my bed.", 2), Side("my dog.", 1)],
                View(Place.Room, Mood.Night, 1.2f, 0, 20, Furniture("bed", 230, -240, 1.4f), Friend("🐕", 230, Pose.Sleep, .9f, -180).Floating(), Goes(-430,
                    AsOne(Thread(-430), Friend("jun", -430, Pose.PointUp, 1, -420)),
                    Friend("🕷️", -430, Pose.Stand, .6f, 250).Floating(),
                    [Friend("🕷️", -430, Pose.Wave, .7f, 250).Floating()],
                    [Thread(-690), Thread(-210), Friend("🕷️", -690, Pose.Wave, .5f, 260).Floating(), Friend("🕷️", -210, Pose.Wave, .5f, 260).Floating()],
                    View(Place.Room, Mood.Night, 1.6f, 0, 60, Friend("jun", 0, Pose.Dance, 1.15f, -480), Cord(Color.White, 8, new(0, 560), new(0, 400)), Friend("🕷️", 0, Pose.Dance, .8f, 270).Floating())))),
        ];
        // Indices into the table, counted from 0, so 1 is the picnic and 7 the spider.
        // OnTheFreeSide gets the same array, which keeps the ways on the same side as the places.
        // Inserting or moving a question shifts these numbers.
        int[] turned = [1, 5, 6, 7];
        // An index listed twice would bring the choices back to where they began, as their x would
        // change its sign twice.
        foreach (var picture in turned.Select(question => asked[question]))
        {
            // The choices aren't children of the page but go into groups of their own, so turning
            // the page doesn't move them. That is why the loop below has to.
            picture.Page.Mirrored();
            // Only x changes its sign, so the words don't end up in mirror writing. A choice moves
            // along with its direct children, whose positions are relative to it: the doll goes
            // from -510 to 510 and her sign from 350 to -350, so the sign, at -160 before, is at
            // 160. The places go from 745 to -745, while their text at 0 stays in the middle of
            // its panel.
            foreach (var choice in picture.Who.Concat(picture.Where))
                foreach (var piece in choice.Children.Append(choice)) piece.Position *= new Vector2(-1, 1);
        }
        // Both lists run parallel to the table: speaker 5, the bear, asks the sixth question,
        // which is about his own nose. A new question needs its speaker at the same index.
        var part = new C9_L13_V9
        {
            problems = [.. asked.Select(a => Ask(a.Line, a.Answer))],
            speakers = ["robot", "robot", "robot", "robot", "robot", "bear", "mei", "jun"],
        };
        // The order of these words gives each way the number that the Ways strings use, so
        // reordering them means rewriting those strings. The four panels are built once and serve
        // all the questions, which is why they start at 0, 0 and get their places from
        // AFewAtATime.
        Node[] ways = [.. new[] { "above", "underneath", "on top of", "in the middle of" }.Select(way => Panel(way, 0, 0, 350, 190, Color.White,
            new Button(), new C9_L13_V9_Btn(), new PopUp(), Text(way, 60, 0, 0, 320, 160, weight: 800), WrongSign(130)))];
        // The groups stand in the order of the sentence, and gridIndex counts through them.
        // SelectMany keeps the choices in question order, which OfThePicture relies on. The three
        // places for the ways lie 260 apart at 250, -10 and -270, the same heights that Side works
        // out for its rows 0 to 2.
        part.gridList =
        [
            Later(Group("who", 0, 0, 0, 0, [new OfThePicture { each = 2 }, .. asked.SelectMany(a => a.Who)])),
            Later(Group("ways", 0, 0, 0, 0, [new OnTheFreeSide { turned = turned }, new AFewAtATime { things = ways, now = [.. asked.Select(a => a.Ways)], places = [new(755, 250), new(755, -10), new(755, -270)] }, .. ways])),
            Later(Group("where", 0, 0, 0, 0, [new OfThePicture { each = 3 }, .. asked.SelectMany(a => a.Where)])),
        ];
        // The scene takes in the very groups that gridList holds, so the list has to be filled
        // before this. Pages and groups both end up below the quiz, where the components can find
        // it with Above.
        return WithCounter(On(Place.Shop, Scene(part, [WithEachQuestion(asked.Select(a => a.Page)), .. part.gridList])), part, Moonlit(
            Lamp(0, 620), Friend("teddy", 0, Pose.Lie, 1.15f, 190).Meant(), Pic("💤", 260, 400, 210),
            Dolly(-420, Pose.Hush, 1), Friend("robot", 440, Pose.Hush, 1), Friend(Rex, 780, Pose.Stand, .8f), Ducky(-760, -240, 260)))
            .Ends("robot", "Shh! Teddy has won again.");

        // Somebody or something in the picture itself, with its words on a sign beside it.
        static Node Choice(string words, float x, float y, float width, float height, float signX, float signY) => Group(words, x, y, width, height,
            new Shape { Color = Color.Clear }, new Button(), new C9_L13_V9_Btn(), new PopUp(),
            Panel("sign", signX, signY, 80 + words.Length * 29, 112, Color.White), Text(words, 56, signX, signY, 80 + words.Length * 29, weight: 800), WrongSign(190));

        // Where the ways hung, one above the other.
        static Node Side(string words, int row) => Panel(words, 745, 250 - row * 260, 390, 190, Color.White,
            new Button(), new C9_L13_V9_Btn(), new PopUp(), Text(words, words.Length > 14 ? 44 : 60, 0, 0, 370, 160, weight: 800), WrongSign(130));

        // The first word puts light on whoever is meant, the second one brings more into the picture, and the last one turns the page.
        static Node Goes(float? light, Node place, Node waits, Node[] who, IPiece[] how, Node page) => AsOne(
            light is { } x ? From(1, 1, Box(0, 0, 2000, 1100, 0, "#1B124A88"), Spotlight(x, 800)) : null,
            place, waits, From(1, 3, [new Instead { of = waits }, .. who]), From(2, 3, how), From(3, 3, page));

        // Both numbers are inclusive counts of words found. With two found, From(1, 1) is off
        // again, From(1, 3) and From(2, 3) are on, and From(3, 3) still waits. All that comes is
        // wrapped into one node, because WhileWordsAreFound switches only the first child.
        static Node From(int word, int last, params IEnumerable<IPiece?> comes) => AsOne(new WhileWordsAreFound { from = word, to = last }, Later(AsOne(comes)));

        // Hangs straight down from 560 to 380, so a spider on it has to share its x.
        static Node Thread(float x) => Cord(Color.White, 6, new(x, 560), new(x, 380));

        // Each flake drifts 60 to the left and 260 down. The third argument grows with the index
        // from 0 to .4, so they don't all move in step.
        static Node Snowflakes() => AsOne(new[] { (-800, 330, 170), (-250, 430, 130), (130, 300, 190), (420, 440, 120), (850, 330, 180) }.Select((at, i) => Pic("❄️", at.Item1, at.Item2, at.Item3).Moves(at.Item1 - 60, at.Item2 - 260, i * .1f, 3)));
    }
}

/// <summary>Its child is there while so many words of the sentence are found.</summary>
public sealed class WhileWordsAreFound : Component
{
    /// <summary>
    /// Both ends count: from 1 to 3 means one, two or three words found. With from above to, the
    /// child would never show.
    /// </summary>
    public int from, to;

    /// <summary>
    /// Needs a child at index 0 and a quiz somewhere above, or it throws. It switches the child and
    /// not its own node, and it works the state out afresh in each frame, so nothing has to be
    /// reset when the next question brings gridIndex back to 0.
    /// </summary>
    protected override void OnFrame() => Node.Children[0].Active = Node.Above<C9_L13_V9>()!.gridIndex is var found && found >= from && found <= to;
}

/// <summary>Stands on the right, and in pictures that are turned round on the left.</summary>
public sealed class OnTheFreeSide() : OnEachQuestion<C9_L13_V9>(early: true)
{
    /// <summary>
    /// Indices of the turned questions. Left empty, the node stays at 0.
    /// </summary>
    public int[] turned = [];

    /// <summary>
    /// The ways have places at x 755, and moving their whole group by twice that, 1510, puts them
    /// at -755. The position is set outright and not added to, so an unturned question after a
    /// turned one finds the group back at 0.
    /// </summary>
    protected override void SetOut(C9_L13_V9 quiz, int asked) => Node.Position = new(turned.Contains(asked) ? -1510 : 0, 0);
}

/// <summary>Of all choices only those that belong to the present picture can be touched.</summary>
public sealed class OfThePicture() : OnEachQuestion<C9_L13_V9>(early: true)
{
    /// <summary>So many belong to each picture.</summary>
    public int each = 1;

    /// <summary>
    /// Sets every child anew for each question, so the choices of the picture before are switched
    /// off in the same pass that switches on the present ones.
    /// </summary>
    protected override void SetOut(C9_L13_V9 quiz, int asked)
    {
        // Whole-number division gives the question a choice belongs to. For question 3, children 6
        // and 7 are active with two each, and 9 to 11 with three each. One choice too many or too
        // few in any picture would shift all those after it, and each must not be 0.
        foreach (var (i, choice) in Node.Children.Index()) choice.Active = i / each == asked;
    }
}
