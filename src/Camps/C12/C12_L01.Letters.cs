/*
 * Builds two exercises about the same six countries. In V3 a letter is read and the flag of the
 * country it comes from is chosen; in V4 Fox claims something and the child says yes or no. Both
 * begin with a table that holds a scene, a line, the answer and a further remark in each row, and
 * then split it into the part's parallel arrays. Most scenes are made with Led, which takes the
 * landscape, what is seen at first, and what takes its place afterwards. Answers are joined to
 * cards by name, scenes to questions by position.
 */
using static Kestova.Camps.PhotoCards;
using static Kestova.Camps.Views;
using static Kestova.Engine.Make;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// What the letters tell, and what Fox makes of it.
public sealed partial class C12_L01
{
    /// <summary>
    /// Follows the order of countries, which isn't the order of the letters in V3. A new array is
    /// made at each call.
    /// </summary>
    static (string, Sprite?)[] Flags => [.. countries.Select(c => (c.Name, (Sprite?)c.Flag))];

    /// <summary>The place of a letter.</summary>
    static Node Land(Place place, float zoom, Mood hour = Mood.Day) => View(new(place, hour), zoom, 0, 60 * zoom - 60);

    /// <summary>
    /// A new letter needs its row in the table and an answer that is spelled like a name in
    /// countries, because the card is found by that name. What stands still in a scene, such as a
    /// table or a house, is listed both before and after, since the second list replaces the first.
    /// </summary>
    public Node V3()
    {
        // These heights aren't final. Before the part is built, each piece of a scene but its
        // first child is moved by -140 and -200 to make room for the cards. So feet at -140 end at
        // -340, and a friend at 330 ends at 190.
        const float feet = -140;
        // The number is the country's place in countries, not the letter's: the first letter is
        // from Kenya and asks for flag 4. Visitor counts differently, as visitor 4 skates in
        // Canada. The flag belongs only in the second list of a scene, or it would give the answer
        // away.
        Node Flutters(int country) => Pic(countries[country].Flag, 330, 560, 340).Floating().Comes(.1f).Wobbles(8, .6f);
        // At his table all the other chairs are taken.
        static IEnumerable<Node> Guests(float sways) => new[] { -60f, 190, 440 }.SelectMany(x => new[] { Pic("🪑", x, 110, 330).Floating(), Pic("🌵", x, 270, 300).Floating().Wobbles(sways, .2f) });
        (Node Seen, string Line, string Answer, string More)[] letters =
        [
            (Led(Camps.Kenya.View(1.2f, 0, 0, Pic("🏫", -640, 210, 560).Floating(), Pic("scenery/fruit stall", 700, 130, 460).Floating()),
                    [Amina.Friend(-330, Pose.Sit, 1.05f).At(-330, feet), Table(0, feet, 460, 190), Pic("🌷", 20, 140, 240), Friend("🦒", 470, Pose.Bow, 1.15f, feet)],
                    Amina.Friend(-330, Pose.Laugh, 1.05f).At(-330, feet), Table(0, feet, 460, 190), Friend("🦒", 330, Pose.Cheer, 1.1f, feet), Flutters(4)),
                "A giraffe eats our flowers at breakfast.", "Kenya", "We live in East Africa."),
            (Led(Land(Place.Jungle, 1.3f),
                    [Pic("🏠", -480, 60, 460), Pic("🏠", -80, 30, 380), Friend("🦜", 400, Pose.Stand, 1.3f, feet)],
                    Pic("🏠", -480, 60, 460), Pic("🏠", -80, 30, 380), Friend("🦜", -80, Pose.Cheer, .8f, 170), Friend("🐒", 330, Pose.Jump, 1.1f, feet), Flutters(0)),
                "The biggest rainforest begins behind our town.", "Brazil", "It's the biggest country in South America."),
            (Led(Land(Place.Snow, 1.2f),
                    [Oval(0, feet - 10, 1900, 190, "#D9F3FF", "#A6DBF5"), Pic("🏫", 560, 160, 520), Visitor(4, -260, Pose.Skate, 1.05f, feet)],
                    Oval(0, feet - 10, 1900, 190, "#D9F3FF", "#A6DBF5"), Pic("🏫", 560, 160, 520), Visitor(4, -260, Pose.Skate, 1.05f, feet).Moves(260, feet, .1f, 1.5f), Flutters(1)),
                "In winter I skate to school on the river.", "Canada", "There's a red leaf on our flag."),
            (Led(Land(Place.Desert, 1.2f),
                    [Pic("pyramid", -480, 160, 760), Friend("👨🏾", 260, Pose.RideAHorse, .92f, feet, holds: "🐪")],
                    Pic("pyramid", -480, 160, 760), Friend("👨🏾", 260, Pose.RideAHorse, .92f, feet, holds: "🐪").Moves(-60, feet, .1f, 1.6f), Flutters(2)),
                "My uncle gives camel rides at the pyramids.", "Egypt", "Our river is called the Nile."),
            (Led(Land(Place.Jungle, 1.6f),
                    [Visitor(2, -400, Pose.Eat, 1.1f, feet, "🥭"), Friend("🐅", 300, Pose.Sit, 1.4f, feet)],
                    Visitor(2, -400, Pose.Laugh, 1.1f, feet), Friend("🐅", 220, Pose.Cheer, 1.1f, feet), Pic("🥭", -40, -60, 190), Flutters(3)),
                "Tigers live here, and they like mangoes less than I do.", "India", "Our flag has a wheel in the middle."),
            (Led(Land(Place.Market, 1.2f),
                    [.. Guests(0), Visitor(5, -460, Pose.Eat, .92f, feet, "🌮"), Table(170, feet - 60, 860, 190), Pic("🌮", -60, 50, 190), Pic("🌮", 170, 50, 190), Pic("🌮", 400, 50, 190)],
                    [.. Guests(10), Visitor(5, -460, Pose.Dance, .92f, feet), Table(170, feet - 60, 860, 190), Pic("🌮", 170, 50, 190), Flutters(5)]),
                "We eat tacos, and we have more cactuses than chairs.", "Mexico", "An eagle sits on a cactus on our flag."),
        ];
        // To the right lie flags.
        foreach (var piece in letters.SelectMany(letter => letter.Seen.Children.Skip(1))) piece.Position += new Vector2(-140, -200);
        // The first scene shows from the start and the others wait hidden, in the order of the
        // letters.
        var part = new C12_L01_V3 { obj = [.. letters.Select((letter, i) => i == 0 ? letter.Seen : Later(letter.Seen))] };
        // Has to run before the loops below, which go through the part's problems and cards and
        // change them.
        part.Row(Flags, [.. letters.Select(l => (l.Line, l.Answer, "That's where it comes from!"))]);
        // One card for each country, named after it so that an answer can find it. At a height of
        // 226 and a step of 250 between cards, 24 is left free.
        part.cardTransList = [.. countries.Select(country => CardNode(country.Name, 290, 226))];
        // Pairs by position, so the problems must stand in the order of the letters. Each gets its
        // remark as text and as sound.
        foreach (var (problem, letter) in part.problems.Zip(letters)) (problem._extraQuestion, problem._extraAudio) = (letter.More, Spoken(letter.More));
        // Takes the cards' own sound for a right answer away, which leaves the spoken part to the
        // problem's remark.
        foreach (var card in part.cards) card._rightaudio = null;
        // The cards come after the scenes so that they lie above them. They hang in a column at x
        // = 780, from 250 downwards in steps of 250. WithAmina goes last, because it searches the
        // finished tree for whoever plays her and can dress only those who are already in it.
        return On(Place.SchoolYard, Scene(part, [new FewCards { others = [0, 2, 3], first = new(780, 250), next = new(0, -250) }, .. part.obj, .. part.cardTransList])).WithAmina();
    }

    /// <summary>
    /// Ten rows: eight claims by Fox, four true and four false, and two lines by the owl that open
    /// the halves about countries and languages. The owl's rows have no answer and no remark, and
    /// one plain view instead of a pair, as nothing changes in them.
    /// </summary>
    public Node V4()
    {
        // Nothing is moved afterwards here, unlike in V3, so these heights are final. Larger foxes
        // get lower feet, as the one of size 1.7 at -560.
        static Node Fox(float x, Pose pose, float size, float y = -400) => Friend("fox", x, pose, size, y);
        static Node Wave(float x, float y, float size) => Pic("🌊", x, y, size).Floating();
        (string Who, string Line, string Answer, string More, Node Seen)[] asked =
        [
            ("owl", "Fox has learnt the whole map in one night. Let's see!", "", "",
                View(new(Place.Classroom), 1.4f, 0, 20, Pic("world map", 330, 120, 900).Floating(), Fox(-360, Pose.Hold, 1.7f, -560).Feels(Feeling.Tired), Pic("📚", -700, -200, 330))),
            ("fox", "Canada is the hottest country in the world.", "no", "Brrr! Take three scarves with you, Fox.",
                Led(View(new(Place.Snow, Mood.Snow), 1.3f, 0, 20),
                    [Fox(-200, Pose.Cheer, 1.5f).PutsOn("🕶️"), Pic("🍦", 330, 60, 330).Floating()],
                    Fox(-200, Pose.Shoulders, 1.5f).Feels(Feeling.Scared).PutsOn("🧣").Trembles(), Pic("⛄", 360, -20, 560).Comes(.2f))),
            ("fox", "Egypt is a country in Africa.", "yes", "Very good! Kenya is there, too.",
                Led(View(new(Place.Desert), 1.2f, 0, 20, Pic("pyramid", 420, 130, 820)),
                    [Friend("fox", -360, Pose.RideAHorse, 1.25f, -380, holds: "🐪")],
                    Friend("fox", -360, Pose.RideAHorse, 1.25f, -380, holds: "🐪").Moves(-160, -380, .1f, 1.5f), Pic("🇪🇬", 420, 420, 260).Comes(.2f))),
            ("fox", "I can walk from India to Mexico before lunch.", "no", "There's an ocean in the way. Can you swim that far?",
                Led(View(new(Place.Beach), 1.2f, 0, 20),
                    [Fox(-60, Pose.Walk, 1.4f).FacingRight(), Pic("🧳", -460, -270, 300), Pic("💦", 130, -340, 200)],
                    Landscape(new(Place.Sea), 1.3f, 0, 118), Flat("water", 0, -230, 1920, 640, "#4FB2F2", 0), Friend("🐳", 420, Pose.Cheer, 1.2f, -220), Fox(-260, Pose.Swim, 1.35f, -300).Feels(Feeling.Scared), Wave(-560, -200, 300), Wave(80, -220, 280))),
            ("owl", "And what do you know about languages?", "", "",
                View(new(Place.Classroom), 1.6f, 0, 20, Friend("owl", -420, Pose.Ask, 1.75f, -600), Says("Hello!", 260, 370, 420), Says("你好!", 600, 130, 400), Says("¡Hola!", 240, -90, 420))),
            ("fox", "What language do they speak in Brazil? They speak Portuguese.", "yes", "Bom dia, Fox! That means \"good morning\".",
                Led(View(new(Place.Jungle), 1.4f, 0, 20),
                    [Fox(-420, Pose.Explain, 1.55f, -430), Friend("🦜", 240, Pose.Stand, 1.5f, -380)],
                    Fox(-420, Pose.Cheer, 1.55f, -430), Friend("🦜", 240, Pose.Cheer, 1.5f, -380), Says("Bom dia!", 560, 380, 480))),
            ("fox", "In Egypt they speak Egg.", "no", "Ha, ha! They speak Arabic.",
                Led(View(new(Place.Desert, Mood.Evening), 1.4f, 0, 20, Pic("pyramid", -660, 120, 620)),
                    [Fox(-260, Pose.Listen, 1.55f, -430), Pic("🥚", 280, -80, 460)],
                    Fox(-260, Pose.Mouth, 1.55f, -430).Feels(Feeling.Surprised), Pic("🐣", 280, -60, 520), Says("Salam!", 500, 330, 420))),
            ("fox", "Children in Kenya learn Swahili and English.", "yes", "Many of them speak a third language at home.",
                Led(Camps.Kenya.View(1.2f, 0, 20),
                    [Visitor(3, -460, Pose.Read, 1.3f, -400), Amina.Friend(-20, Pose.Read, 1.2f).At(-20, -400)],
                    Visitor(3, -460, Pose.Cheer, 1.3f, -400), Amina.Friend(-20, Pose.Wave, 1.2f).At(-20, -400), Says("Jambo!", -190, 400, 400), Friend("🦓", 460, Pose.Cheer, 1, -240))),
            ("fox", "In Mexico you can say hello in Spanish.", "yes", "Hola, amigo!",
                Led(View(new(Place.Market), 1.2f, 0, 20, Pic("🌵", 380, -20, 600)),
                    [Fox(-300, Pose.Wave, 1.5f, -430)],
                    Fox(-300, Pose.PlayTheGuitar, 1.25f, -430).Behind(Pic(Sombrero, 0, 0, 0), -.78f, 1.5f), Says("¡Hola!", 160, 360, 420))),
            ("fox", "Everybody in Canada speaks Fox.", "no", "They speak English and French, and some speak Rabbit.",
                Led(View(new(Place.Snow), 1.2f, 0, 20),
                    [Fox(-560, Pose.Shout, 1.1f), Fox(-130, Pose.Shout, 1.2f), Fox(320, Pose.Shout, 1.1f)],
                    Friend("rabbit", -560, Pose.Laugh, 1.25f, -400), Fox(-130, Pose.Shrug, 1.2f).Feels(Feeling.Shy), Friend("rabbit", 320, Pose.Laugh, 1.25f, -400))),
        ];
        // An answer must be exactly "yes" or "no", the names that both the cards and their nodes
        // bear. The line is spoken by whoever says it, the remark by the default voice, and an
        // empty remark gets no sound at all. The cards are 270 high with centres 290 apart, so 20
        // lies between them, and they start at x = 665, which scenes should leave free.
        var part = new C12_L01_V4
        {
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
        // Scenes first and cards last, or the landscapes would cover the cards.
        return On(Place.Classroom, Scene(part, [.. part.obj, .. part.cardTransList])).WithAmina();
    }
}
