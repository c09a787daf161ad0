/*
 * Builds a ten-page quiz that takes turns between the letters K to O and the lesson's five words.
 * Games describes the pages: a line to ask, the name of the right answer, a view to search and a
 * view that follows the find. V8 makes problems, tappable spots and the pages on screen from that
 * one array, so its order ties a question to its picture. The closing page, with Cow and Fox under
 * the kite, comes in through the counter.
 */
namespace Kestova.Camps;

// Cow is awake now, and whatever is found plays with her. In the end the kite takes her along.
public sealed partial class C1_L21
{
    /// <summary>
    /// The string converts to a Sprite, so it has to be the exact name of a picture: 'M' gives
    /// "walking letter M". The choices and the views that follow share it, so a letter looks the
    /// same before and after it's found.
    /// </summary>
    static Sprite Walking(char letter) => $"walking letter {letter}"!;

    /// <summary>
    /// The letter is both the spot's name and the key to its picture, so Letter('M', -270, -190)
    /// fits the answer "M". Pass capitals, as the answers are capitals. The overload that takes a
    /// Word gives a string instead of a node.
    /// </summary>
    static Node Letter(char letter, float x, float y, float size = 390) => Other($"{letter}", Walking(letter), x, y, size);

    /// <summary>
    /// The name stays the spot's name whatever picture is chosen. Kite, light and milk have their
    /// own arms and any other name falls to the orange, so a new thing needs an arm or it turns up
    /// as an orange.
    /// </summary>
    static Node Thing(string name, float x, float y, float size = 370) => Other(name, name switch { "kite" => Kite, "light" => Light, "milk" => Milk, _ => Orange }, x, y, size);

    /// <summary>
    /// A page's answer has to equal the name of a spot in its first view. For "nose" that is a bare
    /// Spot with nothing drawn in it, laid over Cow's face. Pieces go from back to front: boat,
    /// letters, then the boat's front, so the letters sit inside it. In the barn the light is a
    /// Spot of its own and not a Thing, because it has to look unlit until it's found.
    /// </summary>
    static QuestionPage[] Games() =>
    [
        new QuestionPage("I see an M. Do you?", "M", View(Place.Farm, 1.3f, 0, 60,
            Cow(620, -470, 1.35f, Pose.Hold).Gets("glass of milk", 0), Letter('K', -700, -190), Letter('M', -270, -190), Letter('O', 130, -190))).Or(Letter('N', 0, 0))
            .Then(View(Place.Farm, 1.8f, 200, 120,
                Cow(560, -620, 1.6f, Pose.Clap).Feels(Feeling.Laughs),
                Pic(Walking('M'), -180, 120, 620).Bobs(0, 70, .1f),
                Pic("glass of milk", -180, -190, 720).Floating())),
        new QuestionPage("It's round, and it grows on trees.", "orange", View(Place.Garden, 1.5f, 0, 60,
            Near("bough", -420, 400, 1100), Near("bough", 420, 400, 1100).Mirrored(),
            Cow(-80, -740, 1.2f).Feels(Feeling.Hungry).Looks(0, -8), Thing("kite", -60, 210, 340), Thing("orange", -560, 180, 340), Thing("light", 480, 170)))
            .Then(View(Place.Garden, 2, 300, 160, Cow(0, -620, 1.7f, Pose.Eat).Gets(Orange, 0).Round(.9f).Feels(Feeling.Chews), Near("bough", -760, 330, 900))),
        new QuestionPage("k, k, kite! Where is the K?", "K", View(Place.Sea, 1.2f, 0, 40,
            Pic("scenery/rowing boat", 0, -270, 1300).Floating(),
            Letter('L', -480, 75, 340), Letter('N', -160, 75, 340), Letter('M', 160, 75, 340), Letter('K', 480, 75, 340),
            Pic("scenery/rowing boat front", 0, -270, 1300).Floating()))
            .Then(View(Place.Sea, 1.4f, 0, 0,
                Pic("scenery/rowing boat", -420, -250, 900).Floating(),
                Pic(Walking('L'), -570, -20, 270).Bobs(0, 60, .2f), Pic(Walking('N'), -280, -20, 270).Bobs(0, 60, .5f),
                Pic("scenery/rowing boat front", -420, -250, 900).Floating(),
                AsOne(Cord(Color.White, 7, new(250, -30), new(310, 120), new(300, 250)), Pic(Kite, 230, 270, 420), Pic(Walking('K'), 250, -110, 420).Wobbles(14, .2f).Wobbles(14, 1)).Moves(120, 60, 0, 2))),
        new QuestionPage("It's wet, and it sniffs. Touch it!", "nose", View(Place.Hills, 1.8f, 100, 80,
            Cow(0, -470, 1.25f).Looks(0, 6), Pic("💧", -60, -10, 60), Spot("nose", 0, 0, 300, 200, AsOne()), Thing("kite", -590, -110, 460), Thing("orange", 590, -150, 420)))
            .Then(View(Place.Hills, 1.8f, 100, 80,
                Cow(250, -900, 2.1f).Feels(Feeling.Sneezes), Pic("💨", -250, -100, 400), Pic(Kite, -640, -130, 420).Moves(-500, 250, 0, .7f).Turns(60, 0, .7f))),
        new QuestionPage("Which letter is round?", "O", View(Place.Snow, 1.3f, 0, 60,
            Cow(640, -440, 1.25f).Wears(Clothes.Scarf), Letter('M', -680, -210), Letter('O', -240, -210), Letter('L', 170, -210))).Or(Letter('K', 0, 0))
            .Then(View(Place.Snow, 1.6f, 300, 100,
                AsOne(Cow(180, -290, 1.25f).Feels(Feeling.Surprised), Oval(180, -180, 640, 560, "#FFFFFF", "#CFE2F6")).Wobbles(5, .1f, .3f).Wobbles(5, .8f, .3f),
                Pic(Walking('O'), -480, -170, 440).Bobs(0, 80, .2f))),
        new QuestionPage("We turn it on when it's dark.", "light", InTheBarn("#F6BE78",
            Thing("orange", 520, -150), Spot("light", -560, -110, 420, 420, Unlit(Light, -560, -110, 420)), Thing("milk", -20, -150), Straw()))
            .Then(InTheBarn("#F6BE78",
                Pic("soft light", 0, 240, 1900), Cow(-500, -560, 1.3f, Pose.Eat).Gets(Orange, 0).Feels(Feeling.Surprised).Looks(8, 0),
                Pic(Light, 0, -60, 460), Friend("🐈", 470, Pose.Hold, 1.6f, -330, "glass of milk").Feels(Feeling.Surprised), Straw())),
        new QuestionPage("I see an N. Touch it!", "N", View(new(Place.Bedroom, Mood.Night) { Without = Furnishing.Bed }, 1.2f, 0, 40,
            Friend("🐮", 460, Pose.SleepInBed, 1.25f, -330), Letter('K', -800, -190, 280), Letter('N', -555, -190, 280), Letter('M', -310, -190, 280), Letter('O', -65, -190, 280)))
            .Then(View(new(Place.Bedroom, Mood.Night) { Without = Furnishing.Bed }, 1.6f, -200, 60,
                Friend("🐮", 60, Pose.SleepInBed, 1.7f, -380).Feels(Feeling.Surprised), Pic(Walking('N'), 280, 130, 380).Bobs(0, 130, 0, .3f).Bobs(0, 130, .7f, .3f).Bobs(0, 130, 1.4f, .3f))),
        new QuestionPage("It has a tail, and it flies.", "kite", View(Place.Mountains, 1.3f, 0, 60,
            Cow(-640, -440, 1.25f, Pose.Think), Thing("milk", -180, -180), Thing("kite", 240, 130, 460), Thing("light", 620, -180))).Or(Thing("orange", 0, 0))
            // It has hers, too.
            .Then(View(Place.Mountains, 1.6f, 200, 100,
                Cord(Color.White, 7, new(-190, -250), new(90, -90), new(350, 60)), Cow(-360, -500, 1.5f, Pose.Run).Feels(Feeling.Surprised), Pic(Kite, 480, 130, 560).Wobbles(8, .2f).Wobbles(8, .9f))),
        new QuestionPage("l, l, light! What letter is it?", "L", View(Place.Kitchen, Mood.Evening, 1.4f, 0, 60,
            Cow(0, -560, 1.25f, Pose.Think), Kit.TableEdge(-330), Letter('O', -560, -130, 400), Letter('N', 330, -130, 400), Letter('L', 720, -130, 400)))
            .Then(View(Place.Kitchen, Mood.Evening, 1.8f, 0, 100,
                Pic("soft light", 60, 150, 1700), Cow(-420, -560, 1.35f, Pose.Clap).Feels(Feeling.Laughs), Kit.TableEdge(-330),
                Pic(Walking('L'), 180, -60, 560), Pic(Light, 180, 320, 270))),
        new QuestionPage("It's white. Thank you, Cow!", "milk", View(Place.Farm, Mood.Evening, 1.6f, 0, 60,
            Cow(-160, -600, 1.4f, Pose.Explain), Rail(-330), Thing("orange", -600, -90), Thing("milk", 330, -80, 400), Thing("kite", 720, -60)))
            .Then(View(Place.Farm, Mood.Evening, 1.8f, 0, 60,
                Friend("fox", -540, Pose.Hold, 1.4f, -600, "glass of milk").WithMoustache(),
                Friend("pip", 520, Pose.Hold, 1.4f, -540, "glass of milk").WithMoustache(),
                Cow(0, -620, 1.6f, Pose.Hold).Gets("glass of milk", 0).WithMoustache())),
    ];

    public Node V8()
    {
        // This one object gets the problems, the spots and the wrong sign, and it's the same one
        // that goes to Scene and WithCounter below.
        var part = new C1_L21_V8();
        // Call Games just once here. Each call builds new nodes, so spots from a second call
        // wouldn't be the ones on the pages shown.
        var pages = Games();
        part.problems = [.. pages.Select(page => Ask(page.Line, page.Answer))];
        // Spots of all pages lie in one flat list, page after page, so an index here is not a
        // question number. Names such as "kite" are placed on several pages, so a name alone
        // doesn't tell which page is meant.
        part.itemsList = [.. pages.SelectMany(page => page.Spots)];
        foreach (var item in part.itemsList) item.Calls(part.ClickItem);
        // Fox hangs from the kite, too.
        var flight = Group("flight", 0, -420, 0, 0,
            Cord(Color.White, 6, new(60, 330), new(140, 400), new(210, 470)),
            Cord(Color.White, 6, new(385, 290), new(310, 380), new(230, 470)),
            Pic(Kite, 240, 530, 400),
            Cow(-90, 0, 1, Pose.Cheer).Feels(Feeling.Laughs),
            Friend("fox", 500, Pose.Cheer, .75f, -20).Feels(Feeling.Surprised));
        // Each move starts when the one before it ends: .3 + 1.8 = 2.1, then 2.1 + .9 = 3, then
        // 3.9, and the last ends at 4.8. Change one time and the later starts have to shift too.
        // The group rises from -420 to -230, then sways a little. Cords, kite and riders share the
        // group, so they stay joined.
        flight.Moves(-80, -230, .3f, 1.8f).Moves(-20, -260, 2.1f, .9f).Moves(-80, -220, 3, .9f).Moves(-20, -250, 3.9f, .9f);
        // The wrong sign is assigned inside the list, so the part holds the very node that stands
        // in the scene. It comes after the pages, which puts it in front of them.
        return On(Place.Hills, WithCounter(Scene(part, [new Approach { Enough = 0 }, WithEachQuestion(pages.Select(page => page.Page)).Fill(), part.wrongSign = WrongSign(180)]), part,
            Page(Place.Hills,
                new Confetti(),
                Stretched("scenery/lawn from above", 0, 0, 1960, 1120),
                Near("crown", -780, 260, 320),
                Near("crown", 800, -330, 300),
                Friend("pip", -620, Pose.Cheer, .6f, -360).Looks(8, -8),
                Friend("mouse", -420, Pose.Cheer, .6f, -380).Looks(8, -8),
                Near("small cloud", -420, 60, 520),
                Near("cloud", 640, 60, 640),
                flight))).Ends("pip", "Wow! Cow can fly! Hold on, Fox!");
    }
}
