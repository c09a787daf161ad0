/*
 * Builds the scenes of a lesson on words made from two smaller words, such as gold and fish making
 * goldfish. V2, V3, V4 and V9 each build and return a separate Node tree, and none of them calls
 * another. V2 and V4 describe their pages and leave the asking to AskOnPages. V3 and V9 instead
 * fill a part object with arrays and put the same nodes into the scene around it. Those arrays are
 * matched by position and the answers by exact spelling, so a new or moved word has to change in
 * each list that runs beside it.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Fox's machine joins whatever falls into it.
public sealed partial class C9_L18
{
    /// <summary>
    /// Five pages, each a sentence with its answer in square brackets and then two other words.
    /// Those two come from the answers of the other four pages, and each of the five words serves
    /// twice in this way. Renaming an answer therefore means renaming it on two more pages.
    /// </summary>
    public Node V2()
    {
        // Passed to the friends on these pages as their last number, so they stand at one height
        // whatever their size. Changing it moves them together, but not the pictures beside them,
        // which have their own heights.
        const float foot = -400;
        // The four things start at the same point, 0 and 230, and spread into a low arch. For i
        // from 0 to 3, x is -260, -40, 180 and 400, and y is 240, 280, 280 and 240, because i * 2
        // - 3 gives -3, -1, 1 and 3. The third number of Moves grows by .2 each time, so they go
        // one after another. AsOne makes them a single piece among the page's pieces.
        static Node Inside() => AsOne(new[] { "🔑", "🍬", "🧦", "🪥" }.Select((thing, i) => Pic(thing, 60, 0, 230).Floating().Moves(-260 + i * 220, 300 - Math.Abs(i * 2 - 3) * 20, .3f + i * .2f, .6f)));
        // The first piece after the zoom is the picture that goes with the sentence, and the
        // pieces after it make up the next picture. Where a page needs several things in the first
        // one, AsOne has to wrap them, or the second thing would count as part of what follows.
        return AskOnPages(Place.Library, "pip",
            ToRead("Gold and fish! Put them together, and you get a [goldfish].", "raincoat, handbag", "My goldfish has read all my books through the glass.", new(Place.Library), 1.4f,
                AsOne(Table(-200, -400, 1250, 250), Pic("🪙", -500, 50, 400).Floating(), Pic("🐟", 60, 50, 480).Floating()), Pic("📚", -640, -190, 430), Pic(Goldfish, -60, -50, 760), Pic("👓", -70, -120, 240).Floating().Comes(.6f)),
            ToRead("Mei is getting wet! Rain and coat make a [raincoat].", "moonlight, cupcake", "My raincoat is wet, and I'm not. That's the idea!", new(Place.Street, Mood.Rain), 1.3f,
                Friend("mei", -230, Pose.Shoulders, 1.3f, foot).Feels(Feeling.Sad), Friend("mei", -230, Pose.Cheer, 1.3f, foot).Dressed("#FFC93C", "#FFC93C"), Pic("💦", -640, -130, 230).Floating(), Pic("💦", 180, -130, 230).Floating()),
            ToRead("A whole cake is too much. What's a cake in a cup? A [cupcake]!", "goldfish, moonlight", "A cupcake is a cake for one, or half a bite for Bear.", new(Place.Kitchen), 1.5f,
                AsOne(Friend("bear", -560, Pose.Think, 1.2f, foot), Pic("🧁", 100, -100, 520)), Friend("bear", -230, Pose.Eat, 1.3f, foot, "🧁").Feels(Feeling.Yummy), Pic("crumbs", 180, -320, 300).Comes(.5f)),
            ToRead("Mum carries everything by hand. She needs a [handbag].", "cupcake, raincoat", "What's in Mum's handbag? Ask next week!", new(Place.Market), 1.3f,
                Friend("mum", -230, Pose.Carry, 1.25f, foot, "📚"), Friend("mum", -600, Pose.Shrug, 1.1f, foot), Inside(), Pic("👜", 60, -130, 560)),
            ToRead("The lamp is off, but Owl can still read. There's [moonlight].", "handbag, goldfish", "In the moonlight even my shadow looks sleepy.", new(Place.Hills, Mood.Night), 1.2f,
                Friend("owl", -230, Pose.Read, 1.35f, foot), Pic("soft light", 100, 200, 1300).Floating(), Pic("🌕", 200, 230, 480).Floating().Comes(.1f),
                Friend("owl", -430, Pose.SitOnTheGround, 1.3f, foot).Feels(Feeling.Asleep), Pic("💤", -130, 330, 190).Floating().Comes(.5f)));
    }

    // It stands where its word belongs.
    static readonly (Place Place, Mood Mood)[] stands = [(Place.Snow, Mood.Day), (Place.Street, Mood.Rain), (Place.Kitchen, Mood.Day), (Place.LivingRoom, Mood.Day), (Place.Market, Mood.Day), (Place.Hills, Mood.Night)];

    /// <summary>
    /// Gives the backdrop for one line of the machine. Row and the picture made for the answer both
    /// call it with the same index, so place and zoom stay the same between them. Even lines get
    /// zoom 1.2 and odd ones 1.35, since % and * come before +. The index must be within stands,
    /// which has six entries in the order of V3's lines; a seventh line without a seventh stand
    /// would throw.
    /// </summary>
    static Node AtTheMachine(int line, params IEnumerable<IPiece?> with) => View(new(stands[line].Place, stands[line].Mood), 1.2f + line % 2 * .15f, 0, 40, with);

    /// <summary>
    /// Two rounds in one part: six words to type at the machine, then four to find among things on
    /// a table. The position in lines also picks the entry in stands and the case in AtWork, so the
    /// three have to keep the same order.
    /// </summary>
    public Node V3()
    {
        (string First, string Second, string Word, Sprite One, Sprite Other, Sprite Whole, Node Then)[] lines =
        [
            ("Line one, please!", "Snow and man make …", "snowman", "❄️", "🧍🏻‍♂️", "⛄", Friend("fox", -640, Pose.Shoulders, 1.1f).Trembles(.2f)),
            ("Now line two.", "It's a coat, but not for the sun.", "raincoat", "🌧️", "🧥", "raincoat", AsOne(Pic("puddle", -640, -345, 460).Floating(), Friend("fox", -640, Pose.Dance, 1.1f).Dressed("#FFC93C", "#FFC93C"))),
            ("Line three is sweet.", "It's a cake in a cup.", "cupcake", "☕", "🍰", "🧁", Friend("bear", -600, Pose.Eat, 1.15f, holds: "🧁").Feels(Feeling.Yummy)),
            ("Line four can swim.", "Gold and fish make …", "goldfish", Gold, "🐟", Goldfish, Friend("🐈", -600, Pose.Cheer, 1.2f)),
            ("Line five has a zip.", "A bag for your hand is a …", "handbag", "✋🏻", "🛍️", "👜", Friend("mum", -620, Pose.Cheer, 1.05f)),
            ("The last line is for the night.", "The moon gives us …", "moonlight", "🌙", "💡", Moonlight, AsOne(Friend("owl", -620, Pose.SitOnTheGround, 1.1f).Feels(Feeling.Asleep), Pic("💤", -400, 330, 190).Floating())),
        ];
        (string Line, string Word)[] asked =
        [
            ("Who flew away with the bread?", "butterfly"),
            ("Who is afraid of the oven?", "snowman"),
            ("Who swam in Bear's tea?", "goldfish"),
            ("What has a cherry for a hat?", "cupcake"),
        ];
        // One spot for each entry of asked, named with exactly the word asked for, because the
        // cards take their identifiers from these names. The pictures inside use scene
        // coordinates, so a spot and its pictures must be moved together. The loop below then
        // changes these same nodes: a height of 130 becomes 130 * 1.15 - 120 = 29.5, and 60
        // becomes -51, while x stays as written.
        Node[] things =
        [
            Spot("butterfly", -700, 130, 420, 470,
                AsOne(Pic("🍞", -700, -20, 300), Pic("🦋", -700, 190, 300).Floating()),
                AsOne(Pic("🍞", -700, -20, 300), Pic("🦋", -700, 190, 300)).Floating().Moves(260, 120, .1f, 2.2f)),
            Spot("snowman", -250, 130, 380, 470,
                Pic("⛄", -250, 40, 430),
                Pill("puddle", -250, -130, 430, 70, "#9FD8F7"), Pic("🎩", -250, -60, 200), Pic("🥕", -120, -100, 130), Pic("🔥", -250, 260, 230).Floating().Leaves(1.2f)),
            Spot("goldfish", 220, 60, 370, 400,
                Pic(Goldfish, 220, 20, 380),
                Pic("🐠", 220, 110, 260).Floating().Moves(220, 400, .1f, .4f).Moves(220, 180, .6f, .4f), Pic("🍵", 220, -10, 360)),
            Spot("cupcake", 690, 60, 370, 400,
                Pic("🧁", 690, 20, 370),
                Pic("🧁", 690, 20, 370), Pic("🍒", 690, 520, 190).Floating().Moves(690, 235, .1f, .5f)),
        ];
        // They stand at the front of the table.
        foreach (var thing in things) (thing.Position, thing.Zoom) = (new(thing.Position.X, thing.Position.Y * 1.15f - 120), 1.15f);
        // The typed pair goes with the six lines and the tapped pair with the four questions after
        // them. Text and audio are matched by position, so the second tapped entry, which has
        // nothing to say, gets a null in the audio array to keep both arrays two long.
        string[] typed = ["Look at the number!", "Nearly. Put both words together!"], tapped = ["No, the machine says: ping, try again!", ""];
        // problems holds the answers and questions the words to show and say, so both must list
        // the six lines first, at 0 to 5, and the four asked ones after them, at 6 to 9. Only the
        // last four have cards. cards and cardTransList both come from things, which keeps each
        // identifier beside its own node.
        var part = new C9_L18_V3
        {
            problems = [.. lines.Select(l => Ask("", l.Word)), .. asked.Select(a => Ask("", a.Word))],
            questions =
            [
                .. lines.Select(l => new QuestionModel
                {
                    _questionText = [l.First, l.Second],
                    _questionAudio = Spoken($"{l.First} {l.Second}"),
                    _wrongText = typed,
                    _wrongAudio = Spoken(typed),
                }),
                .. asked.Select(a => new QuestionModel
                {
                    _questionText = [a.Line],
                    _questionAudio = Spoken(a.Line),
                    _wrongText = tapped,
                    _wrongAudio = [Spoken(tapped[0]), null],
                }),
            ],
            cards = [.. things.Select(t => new Card { _identifier = t.Name })],
            cardTransList = things,
        };
        // Behind each line waits what its word means.
        var made = WithEachQuestion(lines.Select((l, i) => AtTheMachine(i,
            // Both fall in at the top, and the word comes out at the tap.
            Pic(l.One, -190, 390, 230).Floating().Moves(-50, 250, 0, .3f).Leaves(.3f),
            Pic(l.Other, 130, 390, 230).Floating().Moves(-30, 250, .1f, .3f).Leaves(.4f),
            Pic(Machine, -20, 20, 620).Turns(5, .4f, .1f).Turns(-5, .5f, .1f).Turns(5, .6f, .1f).Turns(0, .7f, .1f),
            l.Then,
            Pic(l.Whole, 270, -60, 200).Comes(.7f).Moves(570, 60, .7f, .4f).Grows(3, .7f, .4f),
            Panel("paper", 200, -296, 760, 132, "#E4F7D8", Text(l.Word, 92, 0, 0, 720, weight: 800)))));
        // The rows and the cards are separate named groups, and the cards are wrapped in Later.
        // Instead has to be given the very node that Scene receives as made, which is why that is
        // kept in a variable. The spots come after the two boxes of the table in the list, and
        // they are the same instances that the part holds.
        return On(Place.Laboratory, Scene(part,
            made,
            Named("Rows", AsOne([new TurnsWithQuestions(), .. lines.Select((l, i) => Row(i, l.One, l.Other))])),
            Later(Named("Cards", AsOne(
            [
                new Instead { of = made },
                View(new(Place.Kitchen), 1.3f, 0, 40),
                Box(0, -300, 2000, 60, 16, "#D9A26C", "#B97B4B"),
                Box(0, -450, 2000, 260, 0, "#B97B4B", "#8A5A3C"),
                .. things,
            ])))));

        // Each place has its own trouble for him.
        static Node AtWork(int number) => number switch
        {
            0 => Friend("fox", -640, Pose.Shoulders, 1.1f).Trembles(.2f),
            1 => AsOne(Friend("fox", -640, Pose.Head, 1.1f).Feels(Feeling.Sad), Pic("puddle", -640, -345, 460).Floating()),
            2 => Friend("bear", -600, Pose.Mouth, 1.15f).Feels(Feeling.Hungry),
            3 => Friend("🐈", -600, Pose.Sit, 1.2f),
            4 => Friend("mum", -620, Pose.Carry, 1.05f, holds: "📚").Feels(Feeling.Effort),
            _ => Friend("owl", -620, Pose.Read, 1.1f),
        };

        // Two things over the machine, and the line to write on.
        static Node Row(int number, Sprite one, Sprite other)
        {
            // Gives back two things: the line to place in the row, and through out the field whose
            // events are wired up further down.
            var line = TypingLine(out var field, 200, -306, 560, 12);
            // The name is the line's index as text, from "0" to "5". A row holds its own machine,
            // typing line and wrong sign, so nothing in it is shared with another row.
            var row = Group($"{number}", 0, 0, World.Width, World.Height,
                AtTheMachine(number,
                    AtWork(number),
                    Flat("board", 200, 345, 860, 320, "#FFFDF5", 40),
                    Pic(one, -60, 350, 290).Floating().Bobs(0, 30, .3f),
                    Text("+", 190, 200, 360, 140, color: Color.Orange, weight: 800),
                    Pic(other, 460, 350, 290).Floating().Bobs(0, 30, .8f),
                    Pic(Machine, 200, -30, 540)),
                line,
                WrongSign(190));
            // The typing line is centred at 200 and 560 wide, so it ends at 480; the button at 540
            // sits just past that end, at the same height of -306. Moving or widening the line
            // means moving the button too.
            var send = RoundButton("send", "check", 540, -306, 92, Color.Green);
            // The component needs the finished row as its s_parent, so the button can't be made
            // inside the Group call above and joins the row afterwards. Add hands the component
            // back, and the field is wired to it next.
            var submit = send.Add(new C_Btn_Sel_C9_L18_V3 { s_parent = row });
            row.Add(send);
            // Each change of the text goes to the component of this row only, since field and
            // submit are both made anew for every call of Row.
            field.Changed.Add(submit.OnChangeInputValue);
            // Submitting from the field reaches the same component that sits on the button, so
            // both ways of sending end in one place.
            field.Submitted.Add(submit.OnEnter);
            return row;
        }
    }

    /// <summary>
    /// Five riddles with three things to choose from on each page. The word after the riddle must
    /// be the name of one of the spots in its view, or no spot would match the answer.
    /// </summary>
    public Node V4()
    {
        // Left, middle and right place for the three things. Some pages add 60 to a or b to shift
        // a thing a little, and whatever belongs to a thing is placed from the same constant, so
        // it follows when the constant changes.
        const float a = -560, b = 40, c = 640;
        // Builds a spot at one common height and size. The name decides more than the answer:
        // "raincoat" gets a pole and a foot and hangs higher, at -40 instead of -150, whatever
        // look is passed. Only the right thing of a page is given found pieces; the others leave
        // them empty.
        static Node Thing(string name, Sprite look, float x, params IEnumerable<IPiece?> found) => Spot(name, x, -150, 430, 400,
            // A coat hangs on its stand.
            name == "raincoat" ? AsOne(Flat("pole", x, -90, 26, 560, "#A8713F", 12), Pill("foot", x, -350, 260, 40, "#8A5A3C"), Pic(look, x, -40, 400).Floating()) : Pic(look, x, -150, 400), found);
        // Two answers skip Thing and call Spot themselves: the coat on the door and the moon,
        // which need another size and height. From Grandma's bag five things fly in an arch: with
        // a at -560, x runs from -350 to 10 in steps of 90, and y is 190, 260, 330, 260 and 190,
        // highest at i = 2.
        return AskOnPages(Place.LivingRoom, "rabbit",
            new("Its house is round and made of glass.", "goldfish", View(new(Place.LivingRoom), 1.3f, 0, 40,
                Friend("rabbit", b + 300, Pose.Think, 1, -300),
                Thing("goldfish", Goldfish, a, Pic(Goldfish, a, -150, 400).Moves(a + 60, -60, .1f, .5f).Grows(1.6f, .1f, .5f), Pic("💦", a + 60, 330, 260).Floating().Comes(.5f)),
                Thing("handbag", "👜", b), Thing("cupcake", "🧁", c)),
                "Splash! It wants to see the rabbit, too."),
            new("It hangs at the door and waits for clouds.", "raincoat", View(new(Place.Room, Mood.Rain), 1.2f, 0, 40,
                Thing("cupcake", "🧁", a + 60), Thing("handbag", "👜", b),
                Spot("raincoat", c, 0, 460, 760,
                    AsOne(Stretched("scenery/door", c, -20, 430, 800), Flat("hook", c, 210, 60, 60, "#E9C46A", 30), Pic("raincoat", c, 0, 400).Floating()),
                    Stretched("scenery/door", c, -20, 430, 800), Friend("pip", c - 330, Pose.Jump, 1.1f).Dressed("#FFC93C", "#FFC93C"),
                    Pic("puddle", c - 330, -340, 460).Floating(), Pic("💦", c - 560, -130, 230).Floating().Comes(.4f))),
                "Now the puddles can come!"),
            new("You can eat it in three bites. Bear needs one.", "cupcake", View(new(Place.Kitchen), 1.5f, 0, 60,
                Thing("raincoat", "raincoat", a), Thing("cupcake", "🧁", b, Friend("bear", b, Pose.Eat, 1.15f, holds: "🧁")), Thing("handbag", "👜", c)),
                "Gone! Was it good, Bear?"),
            new("Grandma's glasses, keys and sweets are in it.", "handbag", View(new(Place.Room), 1.3f, 0, 40,
                Thing("handbag", "👜", a, [Friend("grandma", a, Pose.Hold, 1.05f, holds: "👜"),
                    .. new Sprite[] { "👓", "🔑", "🍬", "🧦", "🧀" }.Select((thing, i) => Pic(thing, a, 0, 170).Floating().Moves(a + 210 + i * 90, 330 - Math.Abs(i - 2) * 70,
                        .1f + i * .1f, .6f))]), Thing("goldfish", Goldfish, b + 60), Thing("raincoat", "raincoat", c)),
                "Everything is here. Would you like a sweet?"),
            new("It's bright, but the sun is asleep.", "moonlight", View(new(Place.Bedroom, Mood.Night), 1.2f, 0, 20,
                Thing("handbag", "👜", a), Thing("cupcake", "🧁", b), Spot("moonlight", c, 110, 470, 470, Pic(Moonlight, c, 110, 460).Floating(), Pic(Moonlight, c, 130, 560).Floating(), Friend("owl", c - 60, Pose.Read, .85f))),
                "Shh! Owl is on the last page."));
    }

    /// <summary>
    /// Ten sentences, each with its last word missing and a picture that changes when the word is
    /// there. Finished() has its ten views in the same order as asked, so adding or moving a
    /// sentence means doing the same there.
    /// </summary>
    public Node V9()
    {
        // The pieces in with are there from the start, while then sits behind Later together with
        // WaitsForWord, the counterpart of the GivesWord put on the cards below. Positions are
        // counted from the group's own point at -150 and 205, not from the middle of the view.
        static Node Seen(Backdrop place, Node then, params IEnumerable<IPiece?> with) => View(place, 1.6f, 0, 210, Group("there", -150, 205, 0, 0, [.. with, Later(AsOne(new WaitsForWord(), then))]).Sized(.98f));
        // A function of its own because the sad Pip is needed twice, once as a piece and once as
        // what Instead refers to. The other sentences only add something to their picture and can
        // be written in place.
        static Node Wet()
        {
            // Has to be one single node: a second Friend call with the same values would be
            // another object, and Instead would refer to a Pip who isn't in the picture.
            var sad = Friend("pip", 0, Pose.Head, 1.1f).Feels(Feeling.Sad);
            return Seen(new(Place.Street, Mood.Rain), AsOne(new Instead { of = sad }, Friend("pip", 0, Pose.Jump, 1.1f).Dressed("#FFC93C", "#FFC93C")), sad);
        }
        (string First, string Second, string Word, Node Seen)[] asked =
        [
            ("Pip's yellow coat for wet days", "is her …", "raincoat", Wet()),
            ("Waves love to eat", "a …", "sandcastle", Seen(new(Place.Beach), Pic(Sandcastle, 330, -130, 480), Pic("🌊", -330, -130, 520), Pic("🪣", 60, -260, 230))),
            ("It was an egg, then a caterpillar.", "Now it's a …", "butterfly", Seen(new(Place.Meadow), Pic("🦋", 430, 60, 480).Floating(), Pic("🥚", -560, -210, 280), Pic("🐛", -130, -190, 380))),
            ("Two teams run", "after one …", "football", Seen(new(Place.Playground), Pic("⚽", 0, -260, 230).Moves(760, 200, .1f, 1), Friend("jun", -430, Pose.Run, 1.05f).FacingRight(), Friend("mei", 430, Pose.Run, 1.05f))),
            ("Owl reads outside at night", "by …", "moonlight", Seen(new(Place.Hills, Mood.Night), Pic("🌕", 260, 200, 380).Floating(), Friend("owl", -230, Pose.Read, 1.2f))),
            ("He has a carrot, but he never eats it.", "He's a …", "snowman", Seen(new(Place.Snow), Pic("⛄", 300, -60, 560), Pic("🥕", -330, -200, 330))),
            ("It hangs on her arm, and her phone is in it.", "It's Mum's …", "handbag", Seen(new(Place.Market), Pic("👜", 430, -130, 430), Friend("mum", -160, Pose.Phone, 1.1f))),
            ("She has a bowl, but no spoon.", "She's a …", "goldfish", Seen(new(Place.Kitchen), Pic(Goldfish, 330, -110, 460), Pic("plain-bowl", -330, -170, 430))),
            ("It goes to bed after your mouth is clean.", "It's your …", "toothbrush", Seen(new(Place.Bathroom), Friend("jun", 330, Pose.BrushTeeth, 1.1f), Pic("🦷", -330, -100, 420))),
            ("One small candle stands", "on a …", "cupcake", Seen(new(Place.Party), AsOne(Pic("🧁", 330, -130, 460), Pic("🕯️", 330, 190, 220).Floating()), Pic("🕯️", -330, -130, 430))),
        ];
        // The picture ends above two lines of a sentence.
        const float foot = -200;
        // Takes the same foot as the text lines below, so the book and the sentence move together
        // when that height changes.
        var picture = new SentenceBook(foot, SentenceBook.Subtitled.Bottom);
        // The texts start empty, and the part gets their labels along with the strings. The second
        // half and the answer share one height, -324: one is centred at -250 and the other at 230,
        // both 480 wide, so they meet at -10 and the word follows straight after the sentence.
        var (first, second, last) = (
            Text("", 62, 0, foot - 50, 1700, weight: 800),
            Text("", 62, -250, foot - 124, 480, weight: 800),
            Text("", 70, 230, foot - 124, 480, color: Color.Green.Darker(.3f), weight: 800));
        // Pictures, both halves of the sentence, cards and problems all come from asked in the
        // same order, so one index fits them all. The problem joins the halves with a space, as in
        // "Waves love to eat a …", while the labels show them on two lines.
        var part = new C9_L18_V9
        {
            topImg = Group("picture", 0, 0, World.Width, World.Height),
            objarray = [.. asked.Select(a => Group("seen", 0, 0, World.Width, World.Height, a.Seen))],
            txt_pro = [.. asked.Select(a => a.First)],
            txt_blem = [.. asked.Select(a => a.Second)],
            _pro = first.Get<Label>(),
            _blem = second.Get<Label>(),
            _proanswer = last.Get<Label>(),
            cards = [.. asked.Select(a => new Card { _identifier = a.Word, _description = a.Word })],
            problems = [.. asked.Select(a => Ask($"{a.First} {a.Second}", a.Word))],
        };
        // The cards follow the order of asked, like the arrays above. This has to come before the
        // scene is put together, because FewAtOnce and the list of pieces both read cardTransList
        // there. GivesWord goes on the child named "right", so the book's cards must have one.
        part.cardTransList = picture.Cards([.. asked.Select(a => a.Word)]);
        // What the word says comes into the picture.
        foreach (var card in part.cardTransList) card["right"].Add(new GivesWord());
        // The sentence pictures are handed over through Pages.Models and not placed among the
        // other pieces. The part is given to WithCounter as well as to Scene, and it must be the
        // same object, since the counter belongs to this round. The view with the machine and the
        // pancakes is the closing picture.
        return WithCounter(On(Place.Beach, Scene(part,
            AsOne([part.topImg, picture.Paper(), first, second, last, FewAtOnce.Of(part.cardTransList), .. part.cardTransList, .. part.Shows(Finished())]),
            Pages.Models(part.objarray))), part, View(new(Place.Kitchen), 1.2f, 0, 20,
                Pic(Machine, 60, -60, 620).Wobbles(5, .2f).Wobbles(5, .9f), Friend("fox", -560, Pose.Cheer, 1.1f), Pic("🦋", 430, 330, 260).Floating(), Pic("🦋", 700, 160, 200).Floating(), Friend("bear", 640, Pose.Eat, 1, holds: "🥞")))
            .Ends("fox", "Good and night make … goodnight!");
    }
}
