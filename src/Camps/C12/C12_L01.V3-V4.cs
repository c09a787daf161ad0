/*
 * Builds two quizzes as trees of nodes, and holds the part that plays the second. V3 turns six
 * letters into scenes and questions, which the child answers with the flag of a country. V4 turns
 * ten spoken lines into scenes, eight of them claims of Fox's to judge by yes or no, and gives
 * them to a HeardFirst. That class steps in when a question is to be told: for chosen questions a
 * speaker first says the fact, then the base class asks as usual. Scenes, questions and told facts
 * belong together by index, so rows move together.
 */
using static Kestova.Camps.Views;

namespace Kestova.Camps;

// What the letters tell, and what Fox makes of it.
public sealed partial class C12_L01
{
    /// <summary>
    /// Pairs in the order of countries, made anew at each access. The name is what a letter's
    /// Answer has to match exactly, or no flag would be the right one.
    /// </summary>
    static (string, Sprite?)[] Flags => [.. countries.Select(c => (c.Name, (Sprite?)c.Flag))];

    /// <summary>
    /// The order of the letters is the order of the questions, and it isn't that of countries:
    /// Kenya comes first here, but has index 4 there.
    /// </summary>
    public Node V3()
    {
        // The two x values give a chair and a cactus each, and the last cactus stands alone at
        // 560. That makes three cactuses and two chairs, as the letter from Mexico says; change
        // one count and its line is no longer true.
        static Node Cactuses() => AsOne([.. new[] { -20f, 260 }.SelectMany(x => new[] { Pic("🪑", x, -60, 480), Pic("🌵", x, 160, 430).Wobbles(10, .2f) }), Pic("🌵", 560, -80, 640).Wobbles(10, .2f)]);
        static Node Breakfast(params IEnumerable<IPiece?> on) => AsOne(Table(-80, NearFeet, 620, 250, "#FFFDF5"), AsOne(on));
        // Everybody has got one and reads it wherever they are. Where a letter comes from is seen when its flag is found.
        // Something came with each letter that doesn't tell the country yet.
        static Node Read(string who, Sprite present, Place where, Mood hour, Node land, params IEnumerable<IPiece?> there) =>
            Led(View(where, hour, 1.3f, 0, 20),
                [Friend(who, -460, Pose.Read, 1.5f, NearFeet).FacingRight(), Table(180, NearFeet, 720, 250, "#FFFDF5"), Pic("✉️", -30, -120, 220).Turned(-14), Pic(present, 220, -80, 300)],
                [land, .. there]);
        (Node Seen, string Who, string Line, string Answer, string More)[] letters =
        [
            (Read("mei", "🌷", Place.SchoolYard, Mood.Day, Camps.Kenya.InTheEvening(1.5f, 200, 60), Flagpole(4, -120, NearFeet), Friend("🦒", 420, Pose.Cheer, 1.6f, NearFeet), Amina.Friend(-560, Pose.Laugh, 1.5f, NearFeet), Breakfast(Pic("🏺", -20, -30, 260), Pic("🥛", -260, -70, 170))),
                Amina.Head, "A giraffe eats our flowers at breakfast.", "Kenya", "We live in East Africa."),
            (Read("bear", "🌿", Place.Kitchen, Mood.Day, View(Place.Jungle, 1.3f, 0, 20),
                    Near("jungle giant", 330, 60, 1250), Pic("🏠", -120, -60, 520), Pic("🏠", -600, -60, 760), Friend("🦜", -560, Pose.Cheer, .7f, 190), Visitor(0, -180, Pose.Cheer, 1.4f, NearFeet), Flagpole(0, 130, NearFeet)),
                "👧🏼", "The biggest rainforest begins behind our town.", "Brazil", "It's the biggest country in South America."),
            (Read("pip", "🏫", Place.Garden, Mood.Day, View(Place.Snow, Mood.Evening | Mood.Snow, 1.4f, 200, 20, Oval(0, NearFeet, 2200, 260, "#E6F8FF", "#8FC9EC"), Pic("🏫", 380, -10, 620)),
                    Flagpole(1, 60, NearFeet), Visitor(4, -300, Pose.Skate, 1.55f, NearFeet).Moves(-420, NearFeet, .1f, 1.6f), Near("fir snow", -900, 0, 900)),
                "👧🏻‍🦰", "In winter I skate to school on the river.", "Canada", "There's a red leaf on our flag."),
            (Read("panda", "👒", Place.Library, Mood.Evening, View(Place.Desert, Mood.Evening, 1.3f, 0, 20, Pic("pyramid", 330, 120, 960)),
                    Friend("🐪", -640, Pose.Cheer, 1.5f, NearFeet), Posted(-270, Pose.SitOnTheGround, 1.4f, NearFeet), Flagpole(2, -40, NearFeet, 260), Visitor(1, 330, Pose.Laugh, 1.35f, NearFeet)),
                visitors[1].Face, "My uncle gives camel rides at the pyramids.", "Egypt", "Our river is called the Nile."),
            (Read("jun", "🥭", Place.Park, Mood.Evening, View(Place.River, Mood.Evening, 1.8f, 200, 100, Pic("elephant sprays", -740, 60, 460)),
                    Flagpole(3, -300, NearFeet), Friend("🐅", 340, Pose.Cheer, 1.5f, NearFeet), Visitor(2, -560, Pose.Laugh, 1.4f, NearFeet), Pic("🥭", 20, -330, 220)),
                "👧🏾", "Tigers live here, and they like mangoes less than I do.", "India", "Our flag has a wheel in the middle."),
            (Read("mouse", "🪑", Place.Bedroom, Mood.Evening, View(Place.Market, Mood.Night, 1.3f, 0, 20),
                    Cactuses(), Flagpole(5, -300, NearFeet), Visitor(5, -560, Pose.Dance, 1.2f, NearFeet), Table(200, NearFeet, 560, 220, "#F2545E"), Pic("🌮", 200, -120, 230)),
                "👦🏽", "We eat tacos, and we have more cactuses than chairs.", "Mexico", "An eagle sits on a cactus on our flag."),
        ];
        // Scene i belongs to letter i, and so to question i, because Row below gets the letters in
        // the same order.
        var part = new C12_L01_V3 { obj = [.. letters.Select((letter, i) => i == 0 ? letter.Seen : Later(letter.Seen))] };
        part.Row(Flags, [.. letters.Select(l => ($"<by={l.Who}>{l.Line}", l.Answer, "That's where it comes from!"))]);
        part.cardTransList = [.. countries.Select(country => CardNode(country.Name, 290, 226))];
        // Works on the problems that Row has made, so it has to come after it. Zip pairs by
        // position and stops silently at the shorter list, so a missing problem would leave a
        // letter without its extra line.
        foreach (var (problem, letter) in part.problems.Zip(letters)) (problem._extraQuestion, problem._extraAudio) = (letter.More, Spoken(letter.More, letter.Who));
        foreach (var card in part.cards) card._rightaudio = null;
        return On(Place.SchoolYard, Scene(part, [new FewCards { others = [0, 2, 3], first = new(780, 250), next = new(0, -250) }, .. part.obj, .. part.cardTransList])).WithAmina();
    }

    /// <summary>
    /// A row's place in asked is its question number, and the table first below refers to it by
    /// that number. Put a new row in front and the numbers in first must go up by one. Rows 0 and 4
    /// are the owl's and have no answer: they lead into the claims about countries and about
    /// languages.
    /// </summary>
    public Node V4()
    {
        static Node Fox(float x, Pose pose, float size, float y = -400, Sprite? holds = null) => Posted(x, pose, size, y, holds);
        // The numbers in seen are indexes into countries, but the flag's place is looked up on the
        // map by name. MapOf gets the names Egypt and Kenya, so 2 and 4 are the numbers that fit
        // here.
        static Node InAfrica(float x, float y, params int[] seen)
        {
            var map = Coloured(Coloured(MapOf(x, y, 540, "Africa", "Egypt", "Kenya"), "Egypt", "#3FAE5A"), "Kenya", "#E5303F");
            // Each flag stands in its country, and flies over the sea.
            foreach (var country in seen) map.Add(Flagpole(country, map[countries[country].Name].Position.X, map[countries[country].Name].Position.Y, 150, 170));
            return AsOne(Flat("sea", x, y, 780, 800, "#8FCDF5", 60), map);
        }
        // Whoever lives there greets under the flag.
        static Node AtHome(int country, float x, Node who, params string[] greets) =>
            AsOne([Flagpole(country, x - 190, -400, 350, 840), who, .. greets.Select((hello, i) => Says(hello, x + 260 + hello.Length * 23, 210 - i * 210, 50 + hello.Length * 46))]);
        (string Who, string Line, string Answer, string More, Node Seen)[] asked =
        [
            ("owl", "Fox has flown round the world. What does he know now?", "", "",
                View(Place.Classroom, 1.6f, 0, 20, Pic("world map", 330, 100, 1150), Fox(-420, Pose.Explain, 1.7f, -540).Feels(Feeling.Proud))),
            ("fox", "Canada is the hottest country in the world.", "no", "Brrr! Take three scarves with you, Fox.",
                Led(View(Place.Snow, Mood.Evening | Mood.Snow, 1.3f, 0, 20),
                    [Flagpole(1, -900, -400, 340), Fox(-200, Pose.Cheer, 1.5f).PutsOn("🕶️"), Pic("⛱️", 330, -40, 760)],
                    Fox(-200, Pose.Shoulders, 1.5f).Feels(Feeling.Scared).PutsOn("🧣").Trembles(), Pic("⛄", 360, -20, 560).Comes(.2f))),
            ("fox", "I can walk from India to Mexico before lunch.", "no", "There's an ocean in the way. Can you swim that far?",
                Led(View(Place.Beach, 1.2f, 0, 20),
                    [Flagpole(3, -900, -400, 340), Oval(480, 40, 330, 70, "#F3CF8E", "#DDA95F"), Flagpole(5, 430, 50, 210, 330), Fox(-180, Pose.Walk, 1.4f).FacingRight(), Pic("💦", 30, -340, 200)],
                    Landscape(Place.Sea, 1.3f, 0, 118), Friend("🐳", 360, Pose.Cheer, 1.4f, -400), Fox(-340, Pose.Cheer, 1.6f, -680).Feels(Feeling.Scared),
                    Flat("water", 0, -480, 1960, 260, "#4FB2F2", 0), Near("swell", -340, -360, 1300), Near("swell", 460, -380, 1100))),
            ("fox", "Egypt is a country in Africa.", "yes", "Very good! Kenya is there, too.",
                Led(View(Place.Desert, 1.2f, 0, 20),
                    [InAfrica(250, 70, 2), Posted(-480, Pose.RideAHorse, 1.3f, -400, "🐪")],
                    InAfrica(250, 70, 2, 4), Fox(-500, Pose.Point, 1.55f, -430))),
            ("owl", "And what do you know about languages?", "", "",
                View(Place.Classroom, 1.6f, 0, 20, Friend("owl", -420, Pose.Ask, 1.75f, -600), Says("Hello!", 260, 370, 420), Says("你好！", 600, 130, 400), Says("¡Hola!", 240, -90, 420))),
            ("fox", "What language do they speak in Brazil? They speak Portuguese.", "yes", "Bom dia, Fox! That means \"good morning\".",
                Led(View(Place.Jungle, Mood.Evening, 1.5f, 0, 20),
                    [Fox(-600, Pose.Listen, 1.4f).FacingRight(), AtHome(0, 0, Friend("🦜", 0, Pose.Stand, 1.15f, -400), "Bom dia!")],
                    Fox(-420, Pose.Cheer, 1.55f, -430), Friend("🦜", 240, Pose.Cheer, 1.5f, -380), Says("Bom dia!", 560, 380, 480))),
            ("fox", "Children in Kenya learn Swahili and English.", "yes", "Many of them speak a third language at home.",
                Led(Camps.Kenya.InTheEvening(1.4f, 0, 40),
                    [Fox(-600, Pose.Read, 1.4f), AtHome(4, 0, Amina.Friend(0, Pose.Wave, 1.05f, -400), "Jambo!", "Hello!")],
                    Visitor(3, -460, Pose.Cheer, 1.3f, -400), Amina.Friend(-20, Pose.Wave, 1.2f, -400), Says("Jambo!", -190, 400, 400), Friend("🦓", 440, Pose.Cheer, 1.25f, -400))),
            ("fox", "Egypt begins with E, so they speak English.", "no", "Ha, ha! They speak Arabic.",
                Led(View(Place.Desert, Mood.Evening, 1.4f, 0, 20),
                    [AtHome(2, -520, Visitor(1, -520, Pose.Wave, 1.05f, -400), "Salam!"), Fox(380, Pose.Hold, 1.35f, holds: "🥚")],
                    Pic("pyramid", -660, 120, 620), Fox(-260, Pose.Mouth, 1.55f, -430).Feels(Feeling.Surprised), Pic("🐣", 280, -60, 520), Says("Salam!", 500, 330, 420))),
            ("fox", "In Mexico you can say hello in Spanish.", "yes", "Hola, amigo!",
                Led(View(Place.Market, Mood.Night, 1.3f, 0, 20),
                    [AtHome(5, -520, Visitor(5, -520, Pose.Wave, .85f, -400), "¡Hola!"), Fox(380, Pose.Wave, 1.35f)],
                    Pic("🌵", 380, -20, 600), WithHat(Friend("fox", -300, Pose.PlayTheGuitar, 1.25f, -430)), Says("¡Hola!", 160, 360, 420))),
            ("fox", "In Canada everybody speaks Spanish.", "no", "They speak English and French, and some speak Rabbit.",
                Led(View(Place.Snow, Mood.Night | Mood.Snow, 1.3f, 0, 20),
                    [Fox(-600, Pose.Shout, 1.4f), AtHome(1, 0, Visitor(4, 0, Pose.Wave, 1.05f, -400), "Hello!", "Bonjour!")],
                    Friend("rabbit", -560, Pose.Laugh, 1.25f, -400), Fox(-130, Pose.Shrug, 1.2f).Feels(Feeling.Shy), Friend("rabbit", 320, Pose.Laugh, 1.25f, -400))),
        ];
        (int Asked, string Who, string Line)[] first =
        [
            (3, "owl", "Look at the map! All this yellow land is Africa."),
            (5, "🦜", "Bom dia! In Brazil we speak Portuguese."),
            (6, Amina.Head, "Jambo! Hello! We speak Swahili and English."),
            (7, visitors[1].Voice, "Salam! In Egypt we speak Arabic."),
            (8, visitors[5].Voice, "¡Hola! In Mexico we speak Spanish."),
            (9, visitors[4].Voice, "Hello! Bonjour! We speak English and French."),
        ];
        // The asked on the left is the field of HeardFirst, while the asked read further down is
        // the table of rows above. The field becomes 3, 5, 6, 7, 8, 9, and told gets its facts in
        // the same order, so told[1], the parrot's line about Portuguese, comes before question 5.
        // The identifiers yes and no must be spelt as in the rows' answers.
        var part = new HeardFirst
        {
            asked = [.. first.Select(f => f.Asked)],
            told = [.. first.Select(f => new Question { _questionText = f.Line, _questionAudio = Spoken(f.Line, f.Who) })],
            problems = [.. asked.Select(a => new Question
            {
                _questionText = a.Line,
                _questionAudio = Spoken(a.Line, a.Who),
                _answer = a.Answer,
                _extraQuestion = a.More,
                _extraAudio = a.More == "" ? null : Spoken(a.More),
            })],
            cards = [new() { _identifier = "yes", _sprite = "👍" }, new() { _identifier = "no", _sprite = "👎" }],
            cardTransList = [CardNode("yes", 270, 270, 800, 140), CardNode("no", 270, 270, 800, -150)],
            obj = [.. asked.Select((a, i) => i == 0 ? a.Seen : Later(a.Seen))],
        };
        return On(Place.Classroom, Scene(part, [.. part.obj, .. part.cardTransList])).WithAmina();
    }
}

/// <summary>What Fox may be right about has just been said by somebody who knows it.</summary>
public sealed class HeardFirst : C12_L01_V4
{
    /// <summary>The questions before which something is told, and what.</summary>
    public int[] asked = [];
    /// <summary>
    /// Runs parallel to asked: told[i] is said before question asked[i]. It must be at least as
    /// long, or TellQuestion reads past its end.
    /// </summary>
    public Question[] told = [];

    protected override void TellQuestion()
    {
        // IndexOf gives -1 when nothing is told before this question, and then the base class asks
        // at once. With asked = 3, 5, 6, 7, 8, 9, question 6 gives i = 2 and so Amina's greeting,
        // while question 4 goes straight to the base.
        if (Array.IndexOf(asked, questionNum) is >= 0 and var i) Begin(TellFirst(told[i]));
        else base.TellQuestion();
    }

    /// <summary>
    /// An iterator: nothing in it runs until Begin steps through it, and it pauses at the yield
    /// while the fact is spoken.
    /// </summary>
    Steps TellFirst(Question known)
    {
        // Taken before the pause, to be compared after it. Round may change while the speaker
        // talks, and then this run belongs to a question that is over.
        var mine = Round;
        canClick = false;
        foreach (var card in cardTransList) card.Hide();
        // The fact is told over the scene of the coming question, so obj needs an entry for its
        // number.
        obj.ShowOnly(questionNum);
        yield return Narrate(known._questionText, known._questionAudio);
        // Leaves before canClick is set and the question is told, so a run that has been overtaken
        // doesn't open the clicks or speak in the middle of a newer round.
        if (mine != Round) yield break;
        canClick = true;
        // It has to be the base method. The override would find the same questionNum in asked
        // again and tell the fact over and over, without reaching the question.
        base.TellQuestion();
    }
}
