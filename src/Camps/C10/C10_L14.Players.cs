/*
 * Builds the node trees for five activities about the instruments of an orchestra. V3, V5, V6 and
 * V7 first set out their content as arrays of tuples, then fill a part such as C10_L14_V5 from
 * them, and last hand that part and its pictures to Scene; V9 passes its sentences straight to
 * ReadAlone. The parts steer the finished scene by child names ("BG", "txt", "right1", "light")
 * and by positions in the arrays. So a renamed node or a moved row here has to be matched in the
 * part class that looks it up.
 */
using static Kestova.Lessons.HappensWithWords;

namespace Kestova.Camps;

// Ten players, one after the other and all together.
public sealed partial class C10_L14
{
    /// <summary>
    /// The Name of a seat is the key by which C10_L14_V3 finds a player under "BG", so it must
    /// equal a value in that class's instruments table, and Lacks reports a name that isn't there.
    /// The order of the seats doesn't decide who comes first; the order of the lines does.
    /// </summary>
    public Node V3()
    {
        // Two rows on each side of the middle, which stays free for whoever plays alone.
        (string Name, string Who, string Plays, float X, float Y)[] seats =
        [
            ("piccolo", "rabbit", Piccolo, -850, 10),
            ("flute", "grandma", Flute, -480, 10),
            ("clarinet", "mouse", Clarinet, 390, 10),
            ("saxophone", "fox", Saxophone, 600, 10),
            ("trumpet", "pip", Trumpet, 880, 10),
            ("violin", "mei", Violin, -820, -350),
            ("cello", "jun", Cello, -530, -350),
            ("trombone", "zarir", Trombone, 830, -350),
            ("drums", "bear", Drums, 530, -350),
            ("cymbals", "panda", Cymbals, -290, -350),
        ];
        (string Who, string Line)[] lines =
        [
            ("owl", "Please come onto the stage, two by two!"),
            ("owl", "The violin is small and sings high."),
            ("owl", "The cello is its big brother and sings low."),
            ("owl happy", "High and low: together they're beautiful."),
            ("owl", "The flute is long and silver."),
            ("owl", "The piccolo is its baby."),
            ("owl laughs", "The baby is the louder one. Babies are like that!"),
            ("owl", "The clarinet is black and speaks softly."),
            ("owl", "The saxophone has a neck like a swan."),
            ("owl happy", "Soft and jazzy: now my feet are dancing."),
            ("owl", "The trumpet wakes everybody up."),
            ("owl", "The trombone is longer, and its arm moves."),
            ("owl surprised", "Everybody in the first row, duck!"),
            ("owl", "The drums are the orchestra's heart."),
            ("owl", "The cymbals say one word: CRASH!"),
            ("owl happy", "Thank you! Now we only need Panda."),
        ];
        var part = new C10_L14_V3 { frames = [.. lines.Select(l => new FrameModel { contentList = [l.Line], clipList = [Spoken(l.Line, l.Who)] })] };
        return Scene(part,
            new Backdrop(Place.Theatre, Mood.Night),
            new Node("BG")
            {
                With =
                {
                    Riser(10),
                    seats.Select(s => Pic("🪑", s.X, s.Y + 95, 190)),
                    Spotlight(0),
                    // She conducts from above, where nobody hides her.
                    Scenic.Box(0, 70, 230, 150, 20, "#D9A05B", "#94572B"),
                    Friend("owl", 0, Pose.Cheer, .62f, 145),
                    // Panda isn't awake yet.
                    seats.Select(s => Later(s.Name, Solo(s.Who == "panda" ? Pic(Cymbals, 0, 130, 260, new Springy()) : Player(s.Who, 0, s.Plays, s.Who is "mouse" or "pip" ? .68f : .6f, 0), s.X, s.Y))),
                },
            }.Fill());

        // Brings a player on in front, large, and then sends it to its seat at (x, y). The player
        // is built at its seated size with its feet at the origin of the group, so only the group
        // has to move and shrink.
        static Node Solo(Node player, float x, float y)
        {
            // How much larger than at its seat a player is while it plays alone. Growing by 1 /
            // 1.6 = .625 later brings the scale back to 1.6 × .625 = 1, whatever value is chosen
            // here.
            const float large = 1.6f;
            // It enters from x -1250 and reaches the middle at 1, stands there until 2.6, and is
            // at its seat at 2.6 + .8 = 3.4.
            var comes = Group("solo", -1250, -375, 0, 0, player).Moves(0, -375, 0, 1).Moves(x, y, 2.6f, .8f);
            comes.Scale = new(large);
            // The same start and length as the second move, so that it is down to its seated size
            // just when it arrives. Change one pair of times and the other has to follow.
            return comes.Grows(1 / large, 2.6f, .8f);
        }
    }

    // The instruments wait, and whoever owns one comes and plays.
    public Node V5()
    {
        (string Name, Sprite Picture, string Line, string Sound, string Who, float Size)[] things =
        [
            ("cello", Cello, "It stands on the floor between Jun's knees.", "tune@bass:C3 G3 E3 C3", "jun", .66f),
            ("piccolo", "tiny flute", "It's so small that Rabbit lost it in her pocket.", "tune@flute:C7 D7 E7 G7", "rabbit", .64f),
            ("cymbals", Cymbals, "Two plates, but nobody eats from them!", "fx:roll", "panda", .6f),
            ("trombone", Trombone, "Its slide goes out and in, out and in.", "tune@tuba:G3 F3 E3 D3", "zarir", .5f),
            ("saxophone", Saxophone, "It's gold and looks like a big letter J.", "tune@accordion:G4 A4 C5 A4", "fox", .64f),
            ("clarinet", Clarinet, "It's black, and it plays softly.", "tune@flute:E4 G4 F4 D4", "mouse", .86f),
            ("violin", Violin, "Mei holds it under her chin.", "tune@accordion:E5 G5 F5 E5", "mei", .66f),
            ("trumpet", Trumpet, "It's loud, and it gets everybody out of bed.", "tune@tuba:C5 C5 G5 G5", "pip", .7f),
            ("flute", Flute, "", "", "grandma", .6f),
            ("drums", Drums, "", "", "bear", .58f),
        ];
        // Used twice below, for the texts and for their clips, so the two arrays given to Narrate
        // keep the same length and order.
        string[] instruction = ["Listen carefully.", "Tap the right one, and it will play for you."];
        // The cards are centred at y -20, but their pictures are placed relative to the card.
        // Taking middle away from Ground gives a foot that lands on the ground again once the card
        // is moved: foot + middle = Ground.
        const float middle = -20, foot = Ground - middle;
        // One card for each thing, in the same order. That order is relied on below, where the
        // Card data are made from things too and must match these nodes by index.
        Node[] cards = [.. things.Select(thing =>
        {
            // Sizes keep the instruments apart by eye: the piccolo gets 292 against 450 for the
            // flute, and the cello is the tallest with 700. The size also sets the height of the
            // centre, so the cello's centre is 350 above the foot and its lower edge touches the
            // floor.
            var (look, size) = thing.Name switch
            {
                "cello" => (thing.Picture, 700f),
                "violin" => (Lies(thing.Picture), 450),
                "piccolo" => (thing.Picture, 292),
                "flute" => ("long flute", 450),
                "clarinet" or "trombone" => (Lies(thing.Picture), 470),
                _ => (thing.Picture, 450),
            };
            // Flutes are thin.
            var up = thing.Name is "piccolo" or "flute" ? 40 : size / 2;
            // The waiting instrument and its player share one foot, so both stand on the same
            // floor. The piccolo waits as the picture "tiny flute", and that name has to be turned
            // back into Piccolo for Player; the others pass their picture's name on. The notes
            // must be called "right1": C10_L14_V5 shows them on a right click and hides them when
            // it tells a question.
            return Spot(thing.Name, 0, 0, 440, 640, Pic(look, 0, foot + up, size).Floating(), Player(thing.Who, thing.Who == "zarir" ? 60 : 0, thing.Picture.Name == "tiny flute" ? Piccolo : thing.Picture.Name, thing.Size * 1.5f, foot))
                .With(Later("right1", AsOne(
                    Pic("🎵", -120, 160, 170).Moves(-170, 330, 0, 1.2f).Turns(20, 0, 1),
                    Pic("🎶", 120, 160, 190).Moves(170, 340, .3f, 1.3f).Turns(-20, .3f, 1))));
        })];
        // Four wait at a time, as large as those who play them.
        Vector2[] places = [.. SideBySide(4, 465).Select(x => new Vector2(x, middle))];
        // Zip ends with the shorter list, so only the first four cards get a place here; the
        // others stay at (0, 0).
        foreach (var (card, place) in cards.Zip(places)) card.Position = place;
        // These are the cards that got no place, and left visible they would lie on top of each
        // other in the middle. The 4 has to stay equal to the number of places.
        foreach (var card in cards[4..]) card.Hide();
        // A thing without a line makes no problem, so ten cards serve eight questions, and the
        // flute and the drums are there only to be picked wrongly. The name is both the
        // _identifier of the card and the answer of its question. An empty sound becomes null.
        var part = new C10_L14_V5
        {
            instructionTexts = instruction,
            instructionAudios = Spoken(instruction),
            cards = [.. things.Select(t => new Card
            {
                _identifier = t.Name,
                _sprite = t.Picture,
                _rightdescription = "",
                _rightaudio = t.Sound == "" ? null : t.Sound,
            })],
            cardTransList = cards,
            problems = [.. things.Where(t => t.Line != "").Select(t => Ask(t.Line, t.Name))],
        };
        // Eight backdrops for the eight things that have a line; a ninth question would need a
        // ninth place to be heard somewhere of its own. FewAtOnce gets the very arrays of cards
        // and places used above, and the same card nodes are also children of the scene.
        return On(Place.LivingRoom, Scene(part,
        [
            // Each is heard somewhere else.
            WithEachQuestion(new Backdrop[] { new(Place.Garden), new(Place.Meadow), new(Place.Kitchen), new(Place.Street), new(Place.Street, Mood.Night), new(Place.Library), new(Place.Theatre), new(Place.Bedroom) }.Select(place => Landscape(place, 1.2f, 0, 60))),
            Group("few", 0, 0, 0, 0, new FewAtOnce { cards = cards, places = places }),
            .. cards,
        ])).Bare();
    }

    /// <summary>
    /// Each row is one question, and its Verb is the right answer. In a Page, the first thing in
    /// Until is seen while the child is asked, and the rest takes its place when C10_L14_V6 lets
    /// "seen" go on, which it does for "pretty well" and "a little" but not for "no".
    /// </summary>
    public Node V6()
    {
        (string Verb, string What, string Question, Node Page, string Well, string Little, string No)[] asked =
        [
            ("play", "the cello", "Can you … the cello?", Page(Place.Theatre, Player("jun", -280, Cello, 1.2f), Until(Friend("🐈", 420, Pose.Sit, 1.5f), Friend("🐈", 420, Pose.Jump, 1.5f), Pic("🎶", 640, 260, 260))),
                "Wow! Owl needs you in her orchestra.", "A little is how everybody begins.", "No problem. Neither can Bear."),
            ("swim", "without a ring", "Can you … without a ring?", Page(Place.Beach, Pic("🛟", -560, -200, 380), Until(Friend("panda", 100, Pose.Swim, 1.45f, -300), Friend("panda", 100, Pose.Swim, 1.45f, -300).Moves(330, -260, .1f, 1.5f), Friend("🐟", -160, Pose.Jump, 1.3f))),
                "Then jump in, little fish!", "Stay near the edge with me.", "We'll learn it together. Blub!"),
            ("ride", "a bike", "Can you … a bike to school?", Page(Place.SchoolYard, Until(AsOne(Friend("mouse", -260, Pose.RideABike, 1.7f), Friend("snail", 480, size: 1.4f)), Friend("mouse", -260, Pose.RideABike, 1.7f).Moves(260, Ground, .1f, 1.5f), Friend("snail", -560, size: 1.4f), Pic("💨", -160, -200, 260))),
                "Race you to the corner!", "I'll hold the seat for you.", "Then we'll walk and sing."),
            ("cook", "an egg", "Can you … an egg?", Page(Place.Kitchen, Until(AsOne(Friend("bear", -280, Pose.Cook, 1.2f), Friend("🐔", 460, Pose.Wave, 1.2f)), Friend("bear", -280, Pose.Hold, 1.2f, holds: "🍳"), Friend("🐔", 460, Pose.Head, 1.2f).Feels(Feeling.Surprised))),
                "One for me, please!", "Grandpa will hold the pan.", "Good. We'll have bread and cheese."),
            ("draw", "a cat", "Can you … a cat?", Page(Place.Room, Until(AsOne(Friend("fox", -330, Pose.Draw, 1.2f), Friend("🐱", 460, Pose.Promise, 1.2f)), Friend("fox", -400, Pose.Cheer, 1.2f), Friend("🐱", 460, Pose.Laugh, 1.2f), Friend("🐈", 60, Pose.Jump, 1.2f))),
                "Meow! It nearly jumped off the paper.", "A cat with five legs is faster.", "Start with two ears. The rest is easy."),
        ];
        // These are in alphabetical order, not in that of the questions, so the place of a card
        // doesn't give the answer away. Every Verb in asked has to be here, or its question would
        // have no right card.
        string[] verbs = ["cook", "draw", "play", "ride", "swim"];
        (string Name, Sprite Sign)[] answers = [(C10_L14_V6.Pretty, Well), (C10_L14_V6.Little, Little), (C10_L14_V6.No, "✋")];
        // What is chosen lies beside the picture.
        var book = SentenceBook.Subtitled;
        // The pictures and the replies are read by the number of the question, so all of them are
        // made from asked in one order; Lacks compares the lengths of pictures and replies with
        // the number of problems. The cards are the five verbs and then the three answers, and the
        // nodes in cardTransList must follow the same order.
        var part = new C10_L14_V6
        {
            problems = [.. asked.Select(a => Ask(a.Question, a.Verb))],
            sprite = [.. asked.Select((a, i) => i == 0 ? book.Picture(a.Page) : Later(book.Picture(a.Page)))],
            pretty_string = [.. asked.Select(a => a.Well)],
            pretty_clip = Spoken(asked.Select(a => a.Well)),
            little_string = [.. asked.Select(a => a.Little)],
            little_clip = Spoken(asked.Select(a => a.Little)),
            no_content = [.. asked.Select(a => a.No)],
            no_clip = Spoken(asked.Select(a => a.No)),
            cards = [.. verbs.Concat(answers.Select(a => a.Name)).Select(name => new Card { _identifier = name })],
        };
        var words = book.Cards(verbs, 5);
        // Four places are asked for, but there are three answers; Zip leaves the last place empty.
        var (places, height) = book.Words(4);
        Node[] own = [.. answers.Zip(places, (a, place) =>
        {
            // The name of the answer is also what the child reads on the card, and it is the
            // constant that OnCardClick switches on. Changing the wording therefore means changing
            // the constant in C10_L14_V6.
            var card = WordCard(a.Name, 360, height, place.X, place.Y);
            // On a card 360 wide, the sign takes up about -171 to -79. That is why the text below
            // moves 45 to the right and gives up 110 of its width.
            card["face"].Add(Pic(a.Sign, -125, 0, 92));
            (card["face"]["text"].Position, card["face"]["text"].Size) = (new(45, 0), new(-110, -18));
            // The card must have a label on its "text"; if it had none, this would fail while the
            // scene is being built.
            card["face"]["text"].Get<Label>()!.FontSize = 46;
            return card;
        })];
        // Verbs first and answers after them, just as in cards above, so that the first five nodes
        // belong to the verbs and the last three to the answers.
        part.cardTransList = [.. words, .. own];
        // C10_L14_V6 finds its nodes by the names "seen", "txt", "verbs" and "answers". The verbs
        // and the answers are never active together: the answers start hidden, the right verb
        // swaps the two groups, and the next question swaps them back.
        return On(Place.Playground, Scene(part,
        [
            Named("seen", AsOne(part.sprite)),
            book.Paper(),
            Group("txt", 0, book.Line, 0, 0, asked.Select((a, i) =>
            {
                var line = Gapped($"I can [{a.Verb}] {a.What} [{C10_L14_V6.Pretty}].", 62, 330, 1800).At(0, 0);
                // The gaps start with an empty text, and the part later writes the chosen word
                // into its label. Gap looks for a child called "text" in each of them and would
                // fail without it. A width of 320 keeps the word inside a gap of 330.
                foreach (var gap in line.Children.Where(c => c.Name == "gap")) gap.Add(Text("", 54, 0, 0, 320, color: Color.Green.Darker(.3f), weight: 800));
                // Only the first sentence is there at the start; TellQuestion then shows the one
                // with the number of its question, so the sentences must stay in the order of
                // asked.
                return i == 0 ? line : Later(line);
            })),
            Group("verbs", 0, 0, 0, 0, words),
            Later(Group("answers", 0, 0, 0, 0, own)),
        ]));
    }

    // On the way home everybody tells where they practise.
    public Node V7()
    {
        (string Who, string Plays, string Line, Node Page)[] players =
        [
            ("mei", Violin, "I'm Mei, and my violin is called Lily.", View(new(Place.Bedroom), 1.3f, 0, 60, Player("mei", -160, Violin, 1.35f, -430), Pic("🎀", 160, 60, 170), Friend("🐈", 560, Pose.Sleep, 1.4f, -430))),
            ("jun", Cello, "I'm Jun. Can you see me behind the cello?", Page(Place.Garden, Friend("jun", 0, Pose.Cheer, 1.15f), Pic(Cello, 20, -80, 860).Floating())),
            ("zarir", Trombone, "I'm Zarir, and my trombone has the longest arm.", Page(Place.Street, Player("zarir", -420, Trombone, 1.25f), Friend("bear", 560, Pose.Head, 1.05f).Feels(Feeling.Surprised))),
            ("rabbit", Piccolo, "I'm Rabbit. My piccolo can call every dog in town.", Page(Place.Park, Player("rabbit", -420, Piccolo, 1.25f), Friend("🐕", 460, Pose.Sit, 1.2f), Friend("🐕", 800, Pose.Cheer, 1))),
            ("fox", Saxophone, "I'm Fox. I play the saxophone pretty well, says Mum.", View(new(Place.Street, Mood.Night), 1.3f, 0, 60, Player("fox", -100, Saxophone, 1.35f, -430), Pic("🌙", 560, 330, 230))),
            ("mouse", Clarinet, "I'm Mouse. I live in the clarinet case.", View(new(Place.Room), 1.6f, 0, 60, 
                // The lid is open, and there's a clarinet in it.
                Scenic.Box(0, 130, 1260, 420, 60, "#5B3A52", "#3F2739"), Scenic.Box(0, 130, 1160, 330, 40, "#D9445A", "#A92A42"), Pic(Clarinet, 250, 150, 400).Turned(-45),
                Friend("mouse", 0, Pose.Sleep, 1.5f, -230).Meant(), Scenic.Box(0, -330, 1260, 240, 60, "#5B3A52", "#3F2739"), Scenic.Box(-330, -230, 90, 80, 14, "#FFD35C", "#D9A02F"), Scenic.Box(330, -230, 90, 80, 14, "#FFD35C", "#D9A02F"))),
            ("pip", Trumpet, "I'm Pip, and I'm the trumpet's alarm clock.", Page(Place.Bedroom, Player("pip", -420, Trumpet, 1.4f), Friend("panda", 420, Pose.SleepInBed, 1.1f)).Bare(Furnishing.Bed)),
            ("bear", Drums, "I'm Bear. Boom!", View(new(Place.Kitchen), 1.4f, 0, 60, Player("bear", -60, Drums, 1.3f, -430).Trembles(), Pic("broken-plate", 560, -260, 300), Pic("💥", 480, 200, 330).Comes(.6f))),
            ("panda", Cymbals, "I'm … zzz … cymbals.", View(new(Place.Meadow, Mood.Evening), 1.3f, 0, 60, Dozes(-60, 1.3f, -430), Pic(Cymbals, -60, -190, 300).Floating(), Pic("💤", 330, 280, 230))),
        ];
        (string Who, string Line)[][] talk =
        [
            [("zarir", "Rabbit, can you play the trombone?"), ("rabbit", "No, I can't. My arms are too short.")],
            [("rabbit", "And you? Can you play it?"), ("zarir proud", "Yes, a little. Watch!")],
            [("zarir scared", "Help! Why are all the dogs here?"), ("rabbit laughs", "They think you're a very big dog!")],
        ];
        (string Who, string Line)[][] all = [.. players.Select(p => new[] { (p.Who == "panda" ? "panda asleep" : p.Who, p.Line) }), .. talk];
        // Frames 0 to 8 hold one line for each player, and 9 to 11 are the talk. There the part
        // lights players by number, 2 and 3 in odd frames and 3 and 2 in even ones, which is Zarir
        // and Rabbit as long as they stay third and fourth in players. Each exchange must also
        // begin with the other speaker than the one before, or the wrong one is lit.
        var part = new C10_L14_V7
        {
            frames = [.. all.Select(lines => new FrameModel
            {
                contentList = [.. lines.Select(l => l.Line)],
                clipList = [.. lines.Select(l => Spoken(l.Line, l.Who))],
            })],
        };
        // "BG" must have exactly nine children, each with a hidden "light" that holds its page,
        // since the part shows one light by the number of the player. The guests stay hidden until
        // the talk begins at frame 9. The dogs set off .2 apart, and the last one arrives at 9.4 +
        // 1.4 = 10.8.
        var scene = On(Place.Bus, Scene(part,
            // Whoever speaks is seen alone.
            new Node("BG") { With = { players.Select((p, i) => new Node($"seat {i + 1}") { With = { Later("light", p.Page) } }.Fill()) } }.Fill(),
            // They can hear a piccolo from far away.
            Later("guests", AsOne(
                Pic("🐕", 1150, -245, 240).Moves(-110, -245, 9, 1.4f),
                Pic("🐩", 1250, -245, 230).Moves(80, -245, 9.2f, 1.4f),
                Pic("🐕", 1350, -265, 190).Moves(250, -265, 9.4f, 1.4f)))));
        // Where keeps the order of players, not that of the names in the test: Mei stands at -740,
        // Zarir at -370, Fox at 0, Pip at 370 and Bear at 740. A sixth name would land at 1110,
        // outside this even row.
        return scene.Lying(AsOne(players.Where(p => p.Who is "zarir" or "fox" or "pip" or "bear" or "mei").Select((p, i) => Player(p.Who, -740 + i * 370, p.Plays, .95f))));
    }

    /// <summary>
    /// Each of the ten sentences has one word in square brackets and comes with a page that
    /// pictures it. What is wrapped in Then is added to its page later, while Until puts its later
    /// figures in the place of the first: Rabbit with a cold nose and Rabbit with soup both stand
    /// at -200 and would cover each other if seen together.
    /// </summary>
    public Node V9() => ReadAlone(new C10_L14_V9(), Place.Station,
        // At last everybody is awake.
        Page(Place.Theatre,
            Player("mei", -720, Violin, 1), Player("fox", -370, Saxophone, .95f), Friend("panda", 0, Pose.Hold, 1.15f, holds: Cymbals).Feels(Feeling.Proud), Player("bear", 390, Drums, .9f), Player("pip", 740, Trumpet, 1.1f)),
        ("Lots of players make a big [orchestra].", Page(Place.Theatre,
            Scenic.Box(0, -170, 1900, 160, 30, "#B8743F", "#94572B"),
            Player("rabbit", -760, Piccolo, .8f, -90), Player("fox", -380, Saxophone, .8f, -90), Player("bear", 0, Drums, .75f, -90), Player("pip", 400, Trumpet, .9f, -90), Player("mouse", 780, Clarinet, 1, -90),
            Player("mei", -640, Violin, .9f), Player("grandma", -160, Flute, .8f), Player("zarir", 280, Trombone, .8f), Friend("panda", 780, Pose.Hold, .85f, holds: Cymbals),
            Then(Pic("🎶", -560, 380, 230).Comes(.1f), Pic("🎵", 0, 420, 200).Comes(.3f), Pic("🎶", 480, 380, 230).Comes(.5f)))),
        ("Jun sits and holds his [cello] between his knees.", Page(Place.Garden, Pic("🪑", -60, -170, 420), Friend("jun", -60, Pose.Sit, 1.25f).With(Pic(Cello, 225, -20, 600)), Then(Friend("🐈", -640, Pose.Dance, 1.5f), Pic("🎶", -380, 330, 260).Comes(.3f)))),
        ("The smallest flute is the [piccolo].", Page(Place.LivingRoom, Player("grandma", -300, Flute, 1.35f), Player("rabbit", 360, Piccolo, 1.35f), Then(Pic("🐕", -900, -230, 380).Moves(40, -230, .1f, .9f), Pic("🐕", -900, -290, 260).Moves(-660, -290, .3f, .7f)))),
        ("CRASH! Those were the [cymbals].", Page(Place.Theatre, Pic("💥", 0, 40, 1000), Friend("panda", 0, Pose.Hold, 1.5f, holds: Cymbals).Feels(Feeling.Surprised),
            Then(Friend("owl", -600, Pose.Ears, 1.2f), Friend("bear", 540, Pose.Ears, 1.1f)))),
        ("The slide of my [trombone] is stuck in the door.",
            Page(Place.Station, Pic("🚪", 420, -20, 820), Pic(Trombone, 0, 0, 620), Friend("zarir", -500, Pose.Pull, 1.25f).AtIt(), Then(Friend("mouse", 40, Pose.Cheer, .9f, 120).Floating().Bobs(0, 60, .2f)))),
        ("It's long and black, and it speaks softly: a [clarinet].", Page(new Backdrop(Place.Bedroom, Mood.Night), Player("mouse", -200, Clarinet, 2), Friend("🐈", 480, Pose.Sleep, 1.6f), Then(Pic("💤", 500, 130, 300).Comes(.1f)))),
        ("It's gold and bent like a swan's neck: a [saxophone].", Page(Place.River, Until(Friend("🦢", -460, Pose.Stand, 1.6f), Friend("🦢", -460, Pose.Dance, 1.6f), Pic("🎶", -60, 360, 260).Comes(.1f)), Player("fox", 330, Saxophone, 1.4f))),
        ("I practise every day, so I play [pretty] well.", Page(Place.Room, Player("mei", -260, Violin, 1.5f), Friend("🐦", 380, Pose.Cheer, 1.6f), Then(SideBySide(4, 330).Select((x, i) => Pic("🌹", x, 640, 220).Moves(x, -330 + i % 2 * 60, i * .12f, .7f)).ToArray()))),
        ("I know three notes, so I can play a [little].",
            Page(Place.Park, Player("pip", -260, Trumpet, 1.5f), Pic("🎵", 320, 240, 230), Pic("🎵", 560, 120, 230), Pic("🎵", 800, 240, 230), Then(Friend("owl", 400, Pose.Clap, .95f)))),
        ("No, I [can't] play. My nose is too cold!", Page(Place.Snow, Until(Friend("rabbit", -200, Pose.Nose, 1.3f), Friend("rabbit", -200, Pose.Eat, 1.3f, holds: "🍲").Feels(Feeling.Yummy), Friend("🐧", 380, Pose.Cheer, 1.1f)), Pic("tiny flute", 460, -330, 330))));
}
