/*
 * Builds a lesson about what people are going to be, in nine steps from V1 to V9: a picture story,
 * a word list, a dialogue and then card quizzes. The tables words and jobs feed several steps, so
 * a change there reaches all of these together. V4, V5, V6 and V9 go through Jobs, which fills a
 * quiz part and puts it into a scene. V7 and V8 fill their parts themselves, because their scripts
 * need other questions or another order of children. An answer finds its card by the spelling of
 * the name.
 */
using System.Runtime.CompilerServices;
using static Kestova.Camps.AskedCards;

namespace Kestova.Camps;

/// <summary>Friends lie on a hill, and clouds show what they're going to be. The last cloud is a mirror.</summary>
public sealed class C10_L12 : Lesson
{
    public override (string Title, string Emoji) Cover => ("When I grow up", "🧑‍🚀");

    /// <summary>
    /// The order is that of V1 to V9, and the later scenes name their place again in their own
    /// code: the seventh is the circus of V7, the eighth the station of V8. Whoever moves one has
    /// to move the other.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Hills,
        Place.SchoolYard,
        Place.Kitchen,
        Place.Street,
        Place.Museum,
        Place.Theatre,
        Place.Circus,
        Place.Station,
        Place.Street,
    ];

    /// <summary>
    /// Nine names for nine places, in the same order. The seventh is also the friend whom V7 puts
    /// on the stage itself, as that scene doesn't call Host().
    /// </summary>
    public override string[] Hosts => ["fox", "rabbit", "grandma", "pip", "dad", "zarir", "zarir", "mouse", "jun"];

    /// <summary>
    /// The first five are emoji and serve as pictures as they stand. The last three are mere names,
    /// which stand for a picture only through Paint. As constants they can't differ by a letter
    /// between Paint, the scenes and the word table.
    /// </summary>
    const string Astronaut = "🧑🏻‍🚀", Programmer = "🧑🏻‍💻", Judge = "🧑🏻‍⚖️", Chef = "🧑🏻‍🍳", Dancer = "💃🏻",
        GrowUp = "small, bigger, tall", Famous = "Pip among cameras", Travel = "plane round the world";

#pragma warning disable CA2255
    /// <summary>
    /// The runtime runs a module initializer before the first use of a static field or method in
    /// the module, so the three pictures have their names before a scene asks for them. The method
    /// has to stay static and without parameters, or it won't compile. The warning turned off here
    /// advises libraries against such initializers.
    /// </summary>
    [ModuleInitializer]
#pragma warning restore CA2255
    internal static void Paint()
    {
        // The three figures share the height -280, so they stand on one line while the sizes .42,
        // .68 and 1 let Jun grow from left to right. The steps widen with him: 155 to the second
        // figure, 215 to the third.
        Sprite.Paint(GrowUp, 512, () => Group("", 0, 0, 600, 600,
            Friend("jun", -205, Pose.Stand, .42f, -280),
            Friend("jun", -50, Pose.Stand, .68f, -280),
            Friend("jun", 165, Pose.Cheer, 1, -280)));
        // Six cameras make two columns, mirrored about Pip at x 0. The heights 190, -10 and -210
        // are 200 apart, which leaves 50 between pictures of size 150. The middle pair stands
        // furthest out, at 245, so the columns bend round her.
        Sprite.Paint(Famous, 512, () => Group("", 0, 0, 600, 600,
        [
            Friend("pip", 0, Pose.Wave, .9f, -250),
            .. new[]
            {
                new Vector2(-225, 190),
                new(-245, -10),
                new(-215, -210),
                new(225, 190),
                new(245, -10),
                new(215, -210),
            }.Select(at => Pic("📸", at.X, at.Y, 150)),
        ]));
        Sprite.Paint(Travel, 512, () => Group("", 0, 0, 600, 600, Pic("🌏", 0, -40, 470), Pic("✈️", 150, 190, 270), Pic("🧳", -210, -200, 170)));
    }

    /// <summary>A cloud with a dream in it.</summary>
    static Node Dream(float x, params IEnumerable<IPiece?> with) => Group("dream", x, 225, 0, 0,
    [
        Pill("puff", -210, -30, 330, 230, Color.White),
        Pill("puff", 210, -30, 330, 230, Color.White),
        Pill("puff", 0, 20, 460, 330, Color.White),
        Pill("puff", 40, -190, 70, 54, Color.White),
        Pill("puff", 60, -245, 40, 32, Color.White),
        new PopUp(),
        .. with,
    ]);

    /// <summary>
    /// There are eight frames, numbered from 0, and C10_L12_V1 shows the child named "me", the
    /// mirror, from index 7 on. With a frame more or less, its constant Mine has to change too, or
    /// the mirror comes at the wrong question. In the panda's frame the bed and both wheels are
    /// separate pieces that must travel alike: each moves by 310 (-560 to -250, -700 to -390, -430
    /// to -120) with the same .4 and 3, or the bed would lose its wheels.
    /// </summary>
    public Node V1() => MovingTales.Of(new C10_L12_V1(), new Backdrop(Place.Hills),
        [
            Later(Named("me", Group("", 80, 60, 0, 0,
                Pill("frame", 0, 0, 560, 720, "#FFC93C"),
                Pill("edge", 0, 0, 500, 660, "#E5A52F"),
                Pill("glass", 0, 0, 470, 630, "#DDF4FF"),
                Flat("gleam", -90, 90, 40, 260, "#FFFFFFB0", 20).Tilted(24),
                Flat("gleam", -20, 120, 20, 200, "#FFFFFFB0", 10).Tilted(24)))),
        ],
        new([("fox proud", "I'm going to be a chef because I love cooking."), ("pip laughs", "And eating!")], 0, 1,
            Dream(60, Pic(Chef, 0, 0, 260)),
            Friend("fox", -260, Pose.Cook, .85f, wears: "cooks-hat"),
            Friend("pip", 330, Pose.Laugh, .9f),
            Pic("plain-bowl", 80, -290, 170).Comes(2.6f)),
        new([("mei", "I'm going to be a programmer. My robot can nearly dance.")], -520, 1.04f,
            Dream(-560, Pic(Programmer, 0, 0, 260)),
            Friend("mei", -760, Pose.Type, .8f),
            Pic("🌷", -330, -300, 140),
            Pic("🌼", -180, -300, 140),
            Friend("robot", -390, Pose.Dance, .72f).Does(Pose.Fall, 2.2f)),
        new([("bear happy", "I'm going to be a dancer!"), ("mouse worried", "Then I'm going to be far away.")], 520, 1.04f,
            Dream(540, Pic(Dancer, 0, 0, 260)),
            Friend("bear", 420, Pose.Dance, .74f).Moves(420, -310, .4f, .2f).Moves(420, Ground, .7f, .2f).Moves(420, -310, 1.2f, .2f).Moves(420, Ground, 1.5f, .2f),
            Friend("mouse", 730, Pose.Run, 1.1f).FacingRight().Moves(860, Ground, 2, 2)),
        new([("owl", "I'm going to be a judge because I hear both sides.")], -120, 1.04f,
            Dream(-120, Pic(Judge, 0, 0, 260)),
            Friend("fox", -470, Pose.Point, .8f),
            Friend("owl", -120, Pose.Listen, .8f),
            Friend("zarir", 240, Pose.Point, .8f),
            Pic("🥧", 50, -300, 130)),
        new([("pip proud", "I'm going to be famous!"), ("jun", "What for?"), ("pip shy", "I don't know yet.")], 420, 1.04f,
            Dream(420, Pic(Famous, 0, 0, 300)),
            Friend("pip", 250, Pose.Cheer, .8f),
            Friend("jun", 620, Pose.Think, .8f)),
        new([("panda happy", "I'm going to travel round the world. In my bed!")], -420, 1.04f,
            Dream(-400, Pic(Travel, 0, 0, 280)),
            Friend("panda", -560, Pose.SleepInBed, .85f, -290).Feels(Feeling.Happy).Moves(-250, -290, .4f, 3),
            Pill("wheel", -700, -310, 80, 80, "#24406B").Moves(-390, -310, .4f, 3),
            Pill("wheel", -430, -310, 80, 80, "#24406B").Moves(-120, -310, .4f, 3)),
        new([("snail happy", "I'm going to be an astronaut. I've always got my house with me!")], 460, 1.04f,
            Dream(460, Pic("🌕", 0, -50, 230), Friend("snail", -50, size: .3f, y: 48).Moves(50, 48, .5f, 5)),
            Friend("snail", 460, size: 1.2f)),
        new([("snail friendly", "And you? What are you going to be when you grow up?")], 0, 1,
            Friend("snail", -560, size: 1.7f),
            Friend("fox", 560, Pose.Point, 1),
            Friend("mouse", 800, Pose.Point, 1.1f)));

    /// <summary>
    /// V2 takes these rows whole. V5 and V9 take only the text and the picture, and their answers
    /// repeat the text to the letter, with the space in "grow up". A new row becomes a card in both
    /// quizzes at once, but no question asks for it until one is written there.
    /// </summary>
    static readonly Word[] words =
    [
        new("astronaut", Astronaut, "An astronaut floats and eats soup from a bag.", "Where I work, there's no up and no down."),
        new("programmer", Programmer, "A programmer tells computers what to do.", "I write, but no person reads it. A robot does!"),
        new("judge", Judge, "A judge listens first and speaks last.", "Two people say \"He did it!\" Who decides?"),
        new("chef", Chef, "A chef tastes everything with a long spoon.", "My hat is tall and white, and I love hot pots."),
        new("dancer", Dancer, "A dancer tells a story with her feet.", "I turn, I jump, and I never say a word."),
        new("famous", Famous, "Everybody knows a famous singer.", "People take my photo in the street. What am I?"),
        new("travel", Travel, "I travel with one bag and two ears.", "A plane today, a ship tomorrow. What do I do?"),
        new("grow up", GrowUp, "When kittens grow up, they're cats.", "Last year's trousers are too short. What do I do?"),
    ];

    public Node V2() => TellAndAsk(words, Telling.Photos);

    /// <summary>
    /// The last string of a turn directs the stage, and it calls a thing by its emoji. The plane
    /// and the bread therefore have to be placed with "at" before later turns can move them or send
    /// them away. Both go up by 60, so the plane stays 160 above the bread (250 and 90 at first).
    /// </summary>
    public Node V3() => Dialogue(
        ("grandma friendly cooks", "Jun, what are you going to be?", "jun"),
        ("jun eats 🥐", "I don't know yet. Perhaps a pilot, or a baker.", "✈️ at 0 250 size 1"),
        ("grandma laughs", "You could bake on the plane!", "🍞 at 0 90 size .8"),
        ("jun happy", "Flying bread! And you, Grandma? What are you going to be?", "✈️ up 60, 🍞 up 60"),
        ("grandma surprised", "Me? I'm seventy-two!", "✈️ goes, 🍞 goes"),
        ("jun hugs at grandma", "So you've still got time."),
        ("grandma happy drums", "Then I'm going to be a drummer.", "jun dances"));

    /// <summary>Cards anywhere, and what each of them says when it is right.</summary>
    static Node Jobs(CardQuizPart part, Place place, Staging at, bool written,
        IReadOnlyList<(string Name, Sprite Picture)> cards,
        params (string Line, string Answer, string Reply)[] asked)
    {
        // The nodes here and the names below come from the same list, so cards and knowledge agree
        // in number and order.
        var answers = StageFor(cards, at, written);
        // For written cards the part gets null instead of a picture, though StageFor has still had
        // the pictures. The cast gives both arms of the choice one type.
        part.Knows([.. cards.Select(c => (c.Name, written ? null : (Sprite?)c.Picture))], [.. asked.Select(a => (a.Line, a.Answer, a.Reply, ""))]);
        // These have to be the same nodes that go into the scene below, because the scripts show
        // and hide the signs under them, such as card["right"].
        part.cardTransList = answers.Cards;
        // The scenery comes first among the children. C10_L12_V8 takes its first children for the
        // pictures of its questions and would show and hide the scenery instead, so V8 builds its
        // scene without this method.
        return On(place, Scene(part, [answers.Scenery, Host(), .. answers.Cards]));
    }

    /// <summary>
    /// The five jobs that V4, V6 and V7 share. Each of them adds its own extra cards, so a job put
    /// in here turns up in all three, with or without a question.
    /// </summary>
    static readonly (string Name, Sprite Picture)[] jobs =
    [
        ("astronaut", Astronaut),
        ("programmer", Programmer),
        ("judge", Judge),
        ("chef", Chef),
        ("dancer", Dancer),
    ];

    /// <summary>
    /// Six picture cards, and each is the answer once. After a wrong tap the script waits a second
    /// and then speaks the card's remark, if it has one, but only if the round is still the same. A
    /// child who has gone on isn't disturbed by an old remark.
    /// </summary>
    public Node V4() => Jobs(new C10_L12_V4(), Place.Street, Staging.Balloons, false, [.. jobs, ("pilot", "🧑🏻‍✈️")],
        ("Snail wants to see the moon from close up.", "astronaut", "The first astronaut who never runs."),
        ("Fox wants to wear a tall white hat.", "chef", "The chef ate the soup of the day."),
        ("Bear has new shoes and strong legs.", "dancer", "A big dancer needs a big floor."),
        ("Mei's robot must learn to say please.", "programmer", "Now it says: please, beep, dear programmer!"),
        ("Who was first at the pie? Owl wants to find out.", "judge", "The judge says: you'll both wash up!"),
        ("Jun wants to drive above the clouds.", "pilot", "Bread or cake, madam?"));

    /// <summary>
    /// Here the cards are written, so the child has to read the word. Eight rows make eight cards,
    /// and each is asked for once.
    /// </summary>
    public Node V5() => Jobs(new CardQuizPart(), Place.Museum, Staging.Gallery, true, [.. words.Select(w => (w.Text, w.Picture))],
        ("Her suit is white, and her boots are heavy.", "astronaut", "Astronaut! On the moon she can jump over you."),
        ("He has five screens and cold tea.", "programmer", "Programmer! Somebody should warm his tea."),
        ("Order, please!", "judge", "Judge! Knock, knock, and it's quiet."),
        ("She chops, boils and tastes.", "chef", "Chef! And what's for dinner?"),
        ("She stands on one toe and smiles.", "dancer", "Dancer! My toe says no."),
        ("Small, bigger, tall! What is Jun going to do?", "grow up", "Grow up! His shoes can't wait."),
        ("Who's that? Quick, a photo!", "famous", "Famous! Even her socks have fans."),
        ("One suitcase and the whole world! What do I do?", "travel", "Travel! Send me a card."));

    /// <summary>
    /// The type C10_L12_V6 adds nothing to C10_L12_V4, so wrong taps go as they do there. The
    /// teacher isn't in jobs and is added for the last question.
    /// </summary>
    public Node V6() => Jobs(new C10_L12_V6(), Place.Theatre, Staging.Theatre, false, [.. jobs, ("teacher", "🧑🏻‍🏫")],
        ("I'm going to be this because I love numbers and robots.", "programmer", "My first words were zero and one."),
        ("I'm going to work at night, with the whole Earth under my feet.", "astronaut", "Goodnight, China! Goodnight, Africa!"),
        ("Everybody must be fair. That's why I want this job.", "judge", "I've even got the right voice."),
        ("I never sit still when there's music.", "dancer", "My chair is always empty."),
        ("I know what you had for lunch, because I made it.", "chef", "Was it good? Say yes!"),
        ("I'm going to help children to read.", "teacher", "A, B, C … and that's only Monday."));

    /// <summary>
    /// The four calls name 1, 2, 2 and 3 cards, which makes eight, and each of the eight cards
    /// below is called once. That matters because a found card keeps its sign until its call is
    /// complete.
    /// </summary>
    public Node V7()
    {
        (string Line, string[] Cards)[] show =
        [
            ("Here comes somebody with a spoon!", ["chef"]),
            ("First the moon, then the milk!", ["astronaut", "farmer"]),
            ("First somebody jumps and turns. Then he needs help for his toe!", ["dancer", "doctor"]),
            ("The plane lands, the computer says hello, and then: order, please!", ["pilot", "programmer", "judge"]),
        ];
        (string Name, Sprite Picture)[] cards = [.. jobs, ("pilot", "🧑🏻‍✈️"), ("doctor", "🧑🏻‍⚕️"), ("farmer", "🧑🏻‍🌾")];
        // Each call is flattened into one record for each card, in the order of tapping. "First
        // the moon, then the milk!" gives astronaut with an empty text and farmer with "1". The
        // script only counts on after the first, and cheers and goes to the next question after
        // the second. Both records carry the whole line, so a wrong tap at the farmer repeats all
        // of it.
        var part = new C10_L12_V7
        {
            firstSound = Spoken("A famous show needs famous people. Call them onto the stage!"),
            hitCrowd = "fx:win",
            problems = [.. show.SelectMany(s => s.Cards.Select((card, i) => new Question
            {
                _questionAudio = Spoken(s.Line),
                _answer = card,
                _questionText = i == s.Cards.Length - 1 ? "1" : "",
            }))],
        };
        // The nodes and the part's cards are both made from this one list. Its names have to match
        // the answers in show.
        var answers = StageFor(cards, Staging.Drums);
        (part.cards, part.cardTransList) = ([.. cards.Select(c => new Card { _identifier = c.Name, _sprite = c.Picture })], answers.Cards);
        // The script looks for a child called "cheer" and passes over it silently if there is
        // none, so the name has to stay. It starts hidden through Later and is shown only while
        // the crowd is heard.
        return On(Place.Circus, Scene(part,
        [
            answers.Scenery,
            Friend("zarir", -730, Pose.Point, 1, wears: "🎩"),
            .. answers.Cards,
            Later(Named("cheer",
                Group("", 0, 0, 0, 0, InRows(5, 5, 270, 0, 160, 448).Select((at, i) => Pic(i % 2 == 0 ? "🎉" : "👏🏻", at.X, at.Y, 120))))),
        ]));
    }

    /// <summary>
    /// The cards lie in another order than the questions, so the place of a card doesn't give the
    /// answer away.
    /// </summary>
    public Node V8()
    {
        (string Line, Sprite[] Packed, string Answer, string Reply)[] asked =
        [
            ("Whose bag is this?", ["space-helmet", "rubber-boots", "🥫"], "astronaut", "Don't forget your teddy. He floats!"),
            ("Somebody will be awake all night.", ["⌨️", "☕", "☕"], "programmer", "One more line, and then bed."),
            ("These shoes never walk.", ["🩰", "🎀", "🎶"], "dancer", "They only fly."),
            ("I can smell dinner in this suitcase.", ["🥄", "🍋", "cooks-hat"], "chef", "Soup in the side pocket!"),
            ("Knock, knock! And nobody opens.", ["🔨", "📕", "⚖️"], "judge", "Silence! The judge is packing."),
            ("Somebody is going to get up at five.", ["👒", "🌱", "🥚"], "farmer", "The hen is in the other bag."),
        ];
        (string Name, Sprite Picture)[] cards =
        [
            ("farmer", "🧑🏻‍🌾"),
            ("judge", Judge),
            ("astronaut", Astronaut),
            ("chef", Chef),
            ("programmer", Programmer),
            ("dancer", Dancer),
        ];
        // The bag and the row of cards share this middle, so they move sideways together. Cards of
        // 205 at steps of 233 leave gaps of 28.
        const float middle = 205, size = 205;
        var part = new C10_L12_V8();
        part.Knows([.. cards.Select(c => (c.Name, (Sprite?)c.Picture))], [.. asked.Select(a => (a.Line, a.Answer, a.Reply, ""))]);
        // Made before the scene, because the list is also spread into it below.
        part.cardTransList = [.. cards.Zip(SideBySide(6, size + 28), (c, x) => CardNode(c.Name, size, size, middle + x, -240))];
        // The bags have to come first, one for each question and in the same order: the script
        // shows the child whose number is that of the question. A host or card before them would
        // shift them all by one.
        return On(Place.Station, Scene(part,
        [
            .. asked.Select((a, i) =>
            {
                // The middle thing sits higher, at 150 instead of 90. They come from left to
                // right: for x of -230, 0 and 230 the time is .2, about .53 and about .86.
                var bag = Group("bag", middle, 130, 0, 0,
                [
                    Pic("open-suitcase", 0, -20, 640),
                    .. a.Packed.Zip(SideBySide(3, 230), (thing, x) => Pic(thing, x, x == 0 ? 150 : 90, 230).Comes(.2f + (x + 230) / 700)),
                ]);
                // Only the first bag is there at the start. The script brings the others when
                // their question is told.
                return i == 0 ? bag : Later(bag);
            }),
            Host(),
            .. part.cardTransList,
        ]));
    }

    public Node V9()
    {
        // The part has a name here because both Jobs and WithCounter need the same one.
        var part = new CardQuizPart();
        // Arguments are worked out from left to right, so Jobs has already filled the part when
        // WithCounter gets it. The last two cards aren't in the word table: "because" and "yet"
        // fill a gap in a sentence, and since the cards are written, their pictures aren't given
        // to the part.
        return WithCounter(Jobs(part, Place.Street, Staging.Bus, true,
            [.. words.Select(w => (w.Text, w.Picture)), ("because", "☁️"), ("yet", "⏳")],
            ("Who's going to float above us?", "astronaut", "She waves from the moon."),
            ("Whose friend is a computer?", "programmer", "It never forgets her birthday."),
            ("Who says who's right?", "judge", "She heard both sides."),
            ("Whose hat is the tallest in the kitchen?", "chef", "A mouse could live in it."),
            ("Who speaks with her feet?", "dancer", "Her left foot tells the jokes."),
            ("Everybody knows your name. What are you?", "famous", "May I have your photo, please?"),
            ("New towns, new food, new friends! What do you do?", "travel", "Travel safely, and send us a card!"),
            ("One day you'll be as tall as Dad. What do you do?", "grow up", "Grow up slowly, please! We like you small."),
            ("I'll be a pilot … I love clouds. Which word is missing?", "because", "And because the seats are small."),
            ("I don't know … Which word is missing?", "yet", "There's still a lot of time.")), part, Grows.House);
    }
}
