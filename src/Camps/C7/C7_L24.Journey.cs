/*
 * Builds the picture pages of a lesson on what people need. OnTheWay and V5 set the same kind of
 * question: a picture shows somebody in trouble, two things stand beside it, and the right thing
 * carries an Instead that trades the trouble for a happy ending. V7 is a talk told in pictures,
 * and V8 asks for missing words with a picture before and after each answer. V5 and V8 also make
 * the script object that runs their questions and hand it to the scene builder. These methods keep
 * nothing in fields, so every call makes its own nodes.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// The way to the sea, on which something is missing at every corner, and what people need for their work.
public sealed partial class C7_L24
{
    /// <summary>
    /// Makes a square touchable thing that stands on the ground. Its centre lies .46 of its size
    /// above Ground, not .5, so the lower edge sinks in a little: a thing of size 300 has its
    /// centre at Ground + 138 and reaches 12 below. Spot and picture get the same numbers and must
    /// keep them, or touches would miss the drawing. The pieces in found belong to the right thing;
    /// a wrong one is made without them.
    /// </summary>
    static Node Thing(string name, Sprite picture, float x, float size, params IEnumerable<IPiece?> found) =>
        Spot(name, x, Ground + size * .46f, size, size, Pic(picture, x, Ground + size * .46f, size), found);

    /// <summary>
    /// The hour comes first here but second in the backdrop. The shift grows with the zoom, so that
    /// a close view is moved along with it: 0 at zoom 1, 24 at 1.2, 48 at 1.4.
    /// </summary>
    static Node Under(Mood hour, Place place, float zoom, params IEnumerable<IPiece?> there) => View(new(place, hour), zoom, 0, (zoom - 1) * 120, there);

    /// <summary>
    /// Seven questions in the order of the story. The wrong thing on each page is the right one on
    /// another: the first three pages show something that is needed later (map, torch, key), the
    /// last four something that has already helped (umbrella, sandwiches, map, spare wheel).
    /// Whoever moves or drops a page should look at both places.
    /// </summary>
    static QuestionPage[] OnTheWay()
    {
        // Each trouble is a variable because it is used twice, once as a piece of its page and
        // once as the "of" of an Instead, and both must be the same node. AsOne binds several
        // pieces into one, so that a single Instead can take them all: lost is Mum and Dad
        // together, and dark is the night cover with the eyes on it.
        Node rain = AsOne(Car(-330, -60, 900), Pic("🌧️", -330, 400, 330).Floating()), wheel = AsOne(Car(-330, -60, 900).Turned(-8), Near("bush", -610, -330, 380), Pic("💥", -700, -130, 200).Floating()), hungry = Friend("jun", -560, Pose.Shrug, 1.15f).Feels(Feeling.Hungry),
            lost = AsOne(Friend("dad", -700, Pose.Point, .95f), Friend("mum", -330, Pose.Point, .95f).FacingRight()), dark = AsOne(Flat("dark", 0, 0, 2000, 1100, "#0B1233B0", 0), Pic("👀", -480, 60, 260).Floating()), cold = Friend("mum", -560, Pose.Shoulders, 1).Trembles(), shut = AsOne(Pic("🏠", -430, 20, 860), Friend("dad", -40, Pose.Shrug, .9f));
        // An entry holds the question, the name of the right thing, the page, and the sentence
        // that follows. That name must be spelled exactly like the name of the Thing with the
        // Instead. What stands after the Instead is the new picture, and it has to bring back
        // whoever should still be there: on the map page Mum and Dad are drawn again in new poses,
        // next to the cow. The key page ends the story and has null for its sentence.
        return
        [
            new("The rain is coming through the roof. What do they need?", "umbrella", Under(Mood.Rain, Place.Street, 1,
                rain, Thing("map", "🗺️", 760, 300),
                Thing("umbrella", "☂️", 390, 420, new Instead { of = rain }, Car(-330, -130, 900), Pic("☂️", -330, 250, 540).Floating(), Pic("🐸", 380, -270, 200).Comes(.3f))),
                "An umbrella for the car!"),
            new("Three wheels aren't enough.", "spare wheel", Under(Mood.Day, Place.Hills, 1.2f,
                wheel, Thing("torch", "🔦", 740, 300),
                Thing("spare wheel", Wheel, 360, 300, new Instead { of = wheel }, Car(-330, -60, 900).Moves(60, -60, .3f, 1.6f), Pic("🎉", -760, 60, 260).Floating().Comes(.3f))),
                "Now there are four. Off we go!"),
            new("Jun can't think. His tummy is empty!", "sandwiches", Under(Mood.Day, Place.Meadow, 1.3f,
                hungry, Thing("key", "🔑", 740, 320),
                Thing("sandwiches", "🥪", 160, 400, new Instead { of = hungry }, Friend("jun", -560, Pose.Eat, 1.15f, holds: "🥪"), Pic("🥪", 200, -190, 330).Floating().Moves(500, -190, .2f, 2), Friend("🐜", 130, Pose.Cheer, .45f).Moves(430, Ground, .2f, 2), Friend("🐜", 300, Pose.Cheer, .45f).Moves(600, Ground, .2f, 2))),
                "Mmm! Stop, ants, that one is mine."),
            new("Left or right? Mum and Dad can't agree.", "map", Under(Mood.Day, Place.Hills, 1,
                lost, Thing("umbrella", "☂️", 760, 330),
                Thing("map", "🗺️", 260, 430, new Instead { of = lost }, Friend("🐄", 260, Pose.Hold, 1.3f, holds: "🗺️"), Friend("dad", -700, Pose.Shrug, .95f), Friend("mum", -330, Pose.Laugh, .95f))),
                "The cow knows the way."),
            new("Pip can't see her feet.", "torch", Under(Mood.Night, Place.Hills, 1.4f,
                dark, Thing("sandwiches", "🥪", 720, 300),
                Thing("torch", "🔦", 220, 420, new Instead { of = dark }, Oval(-440, -60, 620, 820, "#FFF1B855"), Friend("pip", -440, Pose.Cheer, 1.2f), Pic("🔦", 160, -60, 330).Floating(), Friend("🦔", -120, Pose.Sit, .6f))),
                "There they are! And somebody is sitting on them."),
            new("Mum's hands are as cold as ice.", "blanket", Under(Mood.Snow, Place.Street, 1.2f,
                cold, Thing("map", "🗺️", 730, 320),
                Thing("blanket", Blanket, 170, 420, new Instead { of = cold }, AsOne(Friend("mum", -620, Pose.Stand, .95f).Feels(Feeling.Happy), Friend("dad", -300, Pose.Stand, .95f).Feels(Feeling.Happy), Friend("🐈", -460, Pose.Sit, .6f, 60).Floating().Meant(), Duvet(-460, -180, 620, 400, Color.Red)))),
                "A blanket for two … and a cat."),
            new("At last! But the front door is shut.", "key", Under(Mood.Night, Place.Street, 1,
                shut, Thing("spare wheel", Wheel, 790, 250),
                Thing("key", "🔑", 420, 380, new Instead { of = shut }, Friend("mum", -560, Pose.OpenADoor, 1), Friend("dad", 0, Pose.Run, .9f), Friend("jun", 330, Pose.Run, .95f), Friend("pip", 640, Pose.Run, 1))),
                null),
        ];
    }

    // Hair down to the nose.
    static Node Fringe(float x, float y) => Cut("M -165 150 C -190 30 -90 -20 0 -20 C 90 -20 190 30 165 150 L 150 230 L 118 190 L 90 245 L 55 195 L 20 250 L -15 195 L -50 245 L -85 190 L -120 235 L -150 185 Z", 14, "#FFD24A", "#F0A02E").At(x, y);

    // Everybody gets what the work needs, and begins at once.
    public Node V5()
    {
        // One trouble for each question, named again by the Instead of its page. Only what is
        // inside the node is traded. So the moon on the astronaut's page is a piece of its own and
        // stays for the rocket to fly to, while the old man and his suitcase belong to pilot and
        // go with him. The rolls are spread into the same list as the baker, which makes one node
        // of them all.
        Node farmer = Friend(FarmerHead, -620, Pose.Shrug, .95f), doctor = AsOne(Friend(Doctor, -680, Pose.Listen, .95f).FacingRight(), Friend("fox", -330, Pose.Stand, 1)), baker = AsOne([Friend(BakerHead, -660, Pose.Shrug, .9f), .. InRows(6, 3, 150, 120, -300, -270).Select(at => Pic("🥐", at.X, at.Y, 170))]),
            hairy = AsOne(Friend("rabbit", -500, Pose.Stand, 1.2f), Fringe(-492, 290)), painter = AsOne(Friend("👨🏻‍🎨", -660, Pose.Think, .92f), Box(-260, 20, 420, 420, 18, "#FFFFFF").Edged(18, "#C98E5C")),
            astronaut = Friend("👩🏻‍🚀", -600, Pose.PointUp, .95f), pilot = AsOne(Friend("👨🏻‍✈️", -680, Pose.Wave, .9f), Friend("👴🏻", -330, Pose.Stand, .85f), Pic("🧳", -140, -250, 200)), police = AsOne(Friend("👮🏻", -660, Pose.Shout, .92f).FacingRight(), Pic("🏎️", -200, -220, 430)),
            cowboy = AsOne(Friend("jun", -640, Pose.Shrug, 1, wears: "farmer's hat"), Friend("🐄", -330, Pose.Stand, .8f)), teacher = AsOne(Friend("owl", -700, Pose.Head, .95f), Friend("mei", -440, Pose.Head, .9f), Friend("pip", -200, Pose.Head, .9f));
        // A thing, and how it is called when it doesn't help.
        (string Name, string With)[] things =
        [
            ("police car", "in a police car"), ("scissors", "with scissors"), ("paintbrush", "with a paintbrush"), ("horse", "on a horse"), ("rocket", "in a rocket"),
            ("classroom", "in a classroom"), ("stethoscope", "with a stethoscope"), ("oven", "with an oven"), ("tractor", "on a tractor"), ("plane", "in a plane"),
        ];
        // These stand in the order of the questions below, since the replies are found by the
        // question's number. Two deeds in the wrong order would give wrong replies without any
        // complaint, because Lacks only looks at how many there are. Each is a bare verb with its
        // object, to fit after "You can't".
        string[] deeds = ["plough a field", "hear a heart", "bake rolls", "cut hair", "paint a hill", "fly to the moon", "fly to Paris", "catch a fast car", "ride after cows", "teach twenty children"];
        // Crosses every deed with every thing, which makes ten entries of ten sentences.
        // ClickWrong takes the entry of the current question and looks in it for the name of the
        // touched card: scissors at the first question give "You can't plough a field with
        // scissors!" As the grid is full, the wrong thing on a page can be changed for any other
        // in the list without writing a new reply.
        var part = new C7_L24_V5 { data = [.. deeds.Select(deed => Replies.Of<C7_L24_V5_Wrong_Data>(things.Select(t => t.Name), things.Select(t => $"You can't {deed} {t.With}!")))] };
        // The name of each thing must be the same in three places: in its Spot, in the list of
        // things, and as the answer of its question. Pieces that travel together need the same way
        // and the same times: the tractor goes from 200 to -420 and the farmer's head from 233 to
        // -387, both by -620 with .1 and 1.8, so he stays in his seat. The potatoes come one by
        // one, at .8, 1, 1.2 and 1.4. The classroom calls Spot itself, because it is wider than it
        // is high and Thing makes only squares.
        var scene = By(part, () => AskOnPages(Place.Street, "mei",
            new("A farmer has a big, big field. What does he need?", "tractor", Page(Place.Farm,
                farmer, Thing("scissors", "✂️", 740, 320),
                Thing("tractor", "🚜", 200, 560, new Instead { of = farmer }, Pic("🚜", 200, -90, 620).Moves(-420, -90, .1f, 1.8f), Pic(FarmerHead, 233, 30, 130).Floating().Moves(-387, 30, .1f, 1.8f), AsOne(SideBySide(4, 170).Select((x, i) => Pic("🥔", 330 + x, -290, 150).Comes(.8f + i * .2f))))),
                "A farmer needs a tractor. Brrrm!"),
            new("The doctor wants to hear your heart.", "stethoscope", Page(Place.Hospital,
                doctor, Thing("oven", PictureOf("oven"), 700, 400),
                Thing("stethoscope", PictureOf("stethoscope"), 180, 400, new Instead { of = doctor }, Friend(Doctor, -620, Pose.Hold, .95f, holds: Stethoscope), Friend("fox", -200, Pose.Laugh, 1), Pic("❤️", 130, 100, 420).Floating().Wobbles(8, .2f).Wobbles(8, .9f))),
                "A stethoscope! Boom-boom, what a happy heart."),
            new("The baker has a hundred cold rolls.", "oven", Page(Place.Kitchen,
                baker, Thing("paintbrush", "🖌️", 740, 320),
                Thing("oven", PictureOf("oven"), 260, 500, new Instead { of = baker }, Pic(PictureOf("oven"), 260, -115, 500), Friend(BakerHead, -660, Pose.Cheer, .9f), Pic("smoke", 260, 260, 330).Floating().Comes(.2f), Friend("mouse", -230, Pose.Eat, .9f, holds: "🥐").Comes(.4f))),
                "Ten minutes, and they smell wonderful."),
            new("Rabbit can't see. Her hair is too long!", "scissors", Page(Place.Room,
                hairy, Thing("horse", "🐎", 700, 400),
                Thing("scissors", "✂️", 160, 400, new Instead { of = hairy }, Friend("rabbit", -500, Pose.Cheer, 1.2f), Pic("✂️", -60, 130, 380).Floating().Turns(30, .1f, .2f).Turns(-20, .4f, .2f), Fringe(-200, -230).Sized(.6f))),
                "Snip, snip! Oh, you have eyes!"),
            new("The painter sees a green hill. What does he need?", "paintbrush", Page(Place.Hills,
                painter, Thing("stethoscope", PictureOf("stethoscope"), 720, 340),
                Thing("paintbrush", "🖌️", 240, 400, new Instead { of = painter }, Friend("👨🏻‍🎨", -660, Pose.Hold, .92f, holds: "🖌️"), Box(-160, 60, 620, 560, 18, "#FFFFFF").Edged(18, "#C98E5C"), Group("painting", -160, 60, 580, 520, new Mask(), Flat("sky", 0, 0, 600, 540, "#9AD8FF", 0), Oval(0, -260, 700, 520, "#57C568")), Friend("🐑", -160, Pose.Sit, .45f, 10).Floating().Comes(.3f).Meant())),
                "Now the hill is on paper, and so is a sheep."),
            new("The astronaut has a date with the moon.", "rocket", Page(new Backdrop(Place.Hills, Mood.Night),
                astronaut, Pic("🌝", -230, 330, 260).Floating(), Thing("tractor", "🚜", 700, 420),
                Thing("rocket", "🚀", 200, 480, new Instead { of = astronaut }, Pic("🚀", 200, -130, 480).Moves(-60, 200, .2f, 1), Pic("💨", 200, -260, 330).Floating().Comes(.2f))),
                "Five, four, three … hello, moon!"),
            new("The pilot flies two hundred people to Paris.", "plane", Page(Place.Airport,
                pilot, Thing("horse", "🐎", 720, 400),
                Thing("plane", "✈️", 240, 480, new Instead { of = pilot }, Pic("✈️", 240, -100, 560).Moves(-200, 200, .1f, 1.4f), Friend("👴🏻", -660, Pose.Run, .85f).FacingRight())),
                "Fasten your seat belts, please. Who is missing?"),
            new("The police officer sees a very fast car.", "police car", Page(Place.Street,
                police, Thing("scissors", "✂️", 740, 320),
                Thing("police car", "🚓", 300, 460, new Instead { of = police }, Pic("🚓", 200, -170, 560).Moves(60, -170, .1f, 1), Pic("🏎️", -520, -220, 430), Friend("snail", -500, size: .42f, y: -205).Floating().Meant())),
                "Stop! Who is driving? A snail!"),
            new("The cowboy looks after two hundred cows.", "horse", Page(Place.Desert,
                cowboy, Thing("plane", "✈️", 740, 360),
                Thing("horse", "🐎", 200, 480, new Instead { of = cowboy }, Friend("jun", -200, Pose.RideAHorse, 1, wears: "farmer's hat"), Friend("🐄", 330, Pose.Run, .8f), Friend("🐄", -680, Pose.Run, .8f))),
                "A horse! It knows every cow."),
            new("Twenty children are waiting for Owl in the rain.", "classroom", Page(new Backdrop(Place.SchoolYard, Mood.Rain),
                teacher, Thing("oven", PictureOf("oven"), 760, 300),
                Spot("classroom", 290, -60, 620, 500, AsOne(Box(290, -60, 620, 480, 20, "#C98E5C"), Group("room", 290, -60, 580, 440, new Mask(), Landscape(new(Place.Classroom), .34f))),
                    new Instead { of = teacher }, AsOne(Landscape(new(Place.Classroom)), Friend("owl", -640, Pose.Point, 1).FacingRight(), Friend("mei", -160, Pose.Write, .9f), Friend("pip", 230, Pose.Write, .95f), Friend("🦆", 640, Pose.Sit, 1)))),
                "Come in and sit down! You, too, duck.")));
        // This can only be done when the scene is there, as the pages are made with it. The part
        // turns to the next picture by showing one child of img, and its Lacks wants exactly as
        // many children as questions. If the scene had no TurnsWithQuestions, this line would
        // throw.
        part.img = scene.Below<TurnsWithQuestions>()!.Node;
        return scene;
    }

    /// <summary>
    /// The same view as Under, with its shift, but always at the airport and without an hour: zoom
    /// 1.5 shifts by 60.
    /// </summary>
    static Node Hall(float zoom, params IEnumerable<IPiece?> there) => View(new(Place.Airport), zoom, 0, (zoom - 1) * 120, there);

    // Nothing that she has will close.
    static Node Case(float x, float size, params IEnumerable<IPiece?> inside) => AsOne([.. inside, Pic("🧳", x, Ground + size * .46f, size)]);

    /// <summary>
    /// The first picture stands before anybody speaks. Then rabbit and panda take turns, each with
    /// a speaker and mood, a line and a whole picture. Nothing passes from one picture to the next,
    /// so the suitcase is made anew wherever it is seen, and its place and size may differ. Close
    /// views give their figures a height of their own, such as -480, in place of the usual one. The
    /// things in the last picture are listed with the type Sprite written out, so that plain emoji
    /// can stand beside Towel and Oven.
    /// </summary>
    public Node V7() => TalkInPictures(Hall(1, Pic("✈️", 300, 330, 430).Floating(), Friend("rabbit", -330, Pose.SitOnTheGround, 1.1f), Friend("panda", 60, Pose.Laugh, 1.1f)),
        ("rabbit happy", "I have everything for my holiday!", Hall(1, Friend("rabbit", -560, Pose.Pull, 1.1f).AtIt().FacingRight(), Case(60, 640), Friend("panda", 640, Pose.Wave, 1.1f))),
        ("panda", "What do you need for one day?", Hall(1.5f, Friend("panda", 60, Pose.Think, 1.45f, -480))),
        ("rabbit proud", "Ten towels, warm clothes, an oven …", Hall(1.2f, Friend("rabbit", -560, Pose.Count, 1.15f), Case(230, 620, Pic(Oven, 330, 190, 380).Floating(), Pic("🧥", 60, 190, 330).Floating(), Pic(Towel, 190, 230, 260).Floating()))),
        ("panda surprised", "An oven?", Hall(1.6f, Friend("panda", -330, Pose.Shrug, 1.4f, -480).Feels(Feeling.Surprised), Pic(Oven, 400, -60, 620))),
        ("rabbit happy", "For my carrot cake!", Hall(1.5f, Friend("rabbit", -160, Pose.Hold, 1.4f, -480, "🥕"), Pic("🎂", 460, -160, 400))),
        ("panda effort", "It's heavier than me.", Hall(1, Case(-260, 760), Friend("panda", 330, Pose.Pull, 1.1f).AtIt())),
        ("rabbit worried", "But I need everything!", Hall(1.3f, Case(0, 440, Friend("rabbit", 0, Pose.Beg, .95f, -10).Floating().Meant()))),
        ("panda", "Really? Then where is your ticket?", Hall(1.4f, Friend("panda", -200, Pose.Point, 1.3f, -440).FacingRight(), Pic("🎫", 420, 60, 400).Floating().Comes(.6f))),
        ("rabbit shy", "Under the oven, I think.", Hall(1, AsOne(new (Sprite What, float X, float Y, float Size)[] { (Towel, -700, -250, 260), ("🧥", -440, -230, 300), (Oven, 560, -120, 480), ("🧤", 200, -290, 170), ("🧣", 760, -270, 200) }.Select(t => Pic(t.What, t.X, t.Y, t.Size))), Friend("rabbit", 60, Pose.Crawl, 1.1f))));

    /// <summary>
    /// Ten sentences with a gap. The two wrong words of each question are always answers to other
    /// questions, so the ten needs come back again and again. The reply repeats the right words in
    /// a full sentence and has to be changed together with them.
    /// </summary>
    public Node V8()
    {
        // Kept in a variable because the questions and the counter must work with the same part.
        var part = new C7_L24_V8();
        // An entry holds the sentence, the right words, the wrong ones parted by a comma, the
        // reply, the backdrop and a function that gives the picture before (done is false) and
        // after the answer. Both cases must make sense alone; null stands for a piece that is
        // missing in one of them. With the biscuits, false gives four pale stars. True gives null
        // for the first three, and the fourth becomes the bright star that flies to 330, 330.
        var scene = MissingWords.Ask(part, Place.Snow,
            new("Her whiskers are ice! Mouse needs …", "warm clothes", "money, an oven", "She needs warm clothes. Now she's a ball!", new(Place.Snow), done =>
                [done ? Friend("mouse", -230, Pose.Cheer, 1.4f, wears: "woolly-hat").Round(1).PutsOn("🧥", "🧣") : Friend("mouse", -230, Pose.Shoulders, 1.4f).Trembles(), Pic("❄️", 260, 230, 230).Floating()]),
            new("He makes a lake on the carpet. Fox needs …", "a towel", "a tractor, time", "He needs a towel. And the duck needs a lake!", new(Place.LivingRoom), done =>
                [Pic("puddle", -200, -320, 900), Friend("fox", -400, done ? Pose.Hold : Pose.Shrug, 1.05f, holds: done ? Towel : null), done ? Friend("🦆", 160, Pose.Cheer, .8f) : Pic("💧", -160, 100, 130).Floating()]),
            new("How can she hear his heart? Owl needs …", "a stethoscope", "food, a towel", "She needs a stethoscope. There's a frog in there!", new(Place.Hospital), done =>
                [Friend("owl", -600, done ? Pose.Hold : Pose.Listen, 1.05f, holds: done ? Stethoscope : null).FacingRight(), Friend("panda", -130, Pose.Stand, 1.05f), done ? Friend("🐸", 240, Pose.Cheer, .7f).Comes(.2f) : null]),
            new("These star biscuits are still soft. The baker needs …", "an oven", "water, a doctor", "He needs an oven. Look, a shooting star!", new(Place.Kitchen), done =>
                [Friend(BakerHead, -640, done ? Pose.Cheer : Pose.Shrug, .88f), done ? Pic(Oven, -60, -90, 560) : Table(-60, Ground, 760, 220), .. SideBySide(4, 170).Select((x, i) => done && i == 3 ? Pic("⭐", -60, 60, 170).Floating().Moves(330, 330, .1f, 1) : done ? null : Pic(Dyed("⭐", "#F3DDB0"), x - 60, -60, 170).Floating())]),
            new("The bus is in the snow. The farmer needs …", "a tractor", "food, warm clothes", "He needs a tractor. And everybody must push!", new(Place.Snow), done =>
                [Pic("🚌", done ? 30 : 0, done ? -50 : -110, 640).Turned(done ? 0 : -9), done ? Pic("🚜", -600, -110, 480) : Friend(FarmerHead, -640, Pose.Shrug, .9f), Pic("snowdrift", 0, -330, done ? 300 : 700).Floating()]),
            new("The birds can't find any worms in the snow. They need …", "food", "money, a tractor", "They need food. One for you, and ten for me!", new(Place.Garden, Mood.Snow), done =>
                [Friend("🐦", -600, done ? Pose.Cheer : Pose.Sit, 1), Friend("🐦", -240, done ? Pose.Cheer : Pose.Sit, 1), done ? Pic("🥜", -420, -290, 230) : null, done ? Friend("🐿️", 160, Pose.Hold, 1.1f, holds: "🥜") : null]),
            new("Three days of sand! The camel needs …", "water", "warm clothes, an oven", "He needs water. A hundred litres, please!", new(Place.Desert), done =>
                [Friend("🐪", -330, done ? Pose.Cheer : Pose.Stand, 1.4f), done ? AsOne(Pic("🪣", 230, -210, 380), Pic("💦", 130, 160, 300).Floating()) : Pic("☀️", 260, 260, 280).Floating()]),
            new("He turns his pockets out. For the sledge he needs …", "money", "water, a stethoscope", "He needs money. But now there's no snow!", new(Place.Shop), done =>
                [Friend("zarir", -560, done ? Pose.Hold : Pose.Shrug, 1, holds: done ? "💰" : null), Pic("🛷", 60, -210, 520), done ? Pic("☀️", -60, 300, 230).Floating().Comes(.2f) : null]),
            new("Snail is slow, and her friends are already there. She needs …", "time", "a doctor, money", "She needs time. Her tea is ice now!", new(Place.Snow), done =>
                [Friend("snail", done ? -160 : -640, size: 1.1f).FacingRight(), Friend("fox", 230, Pose.Beckon, .85f), done ? Pic("🧊", 30, -290, 170) : Pic("🍵", 30, -290, 170)]),
            new("Ouch! Jun has fallen off his sledge. He needs …", "a doctor", "an oven, time", "He needs a doctor. Look, he's laughing again!", new(Place.Snow), done =>
                [Friend("jun", -480, done ? Pose.Laugh : Pose.Knees, 1.1f).Feels(done ? Feeling.Laughs : Feeling.Cries), done ? Friend(Doctor, 0, Pose.Hold, .95f, holds: "🩹") : Pic("🛷", 60, -220, 460)]));
        // One picture for each answer, in the order of the questions: the nut stands for food, the
        // sixth, and the plaster for the doctor, the tenth. A question that is moved or added
        // needs the same change here, and a new number of them also in the row below.
        Sprite[] got = [Clothes, Towel, Stethoscope, Oven, "🚜", "🥜", "💧", "💰", "⏳", "🩹"];
        // Lays the pictures in a row near the top, 80 further left than SideBySide puts them. With
        // steps of 98 and a size of 92, a gap of 6 is left between neighbours. The names count
        // from 0 but the answers from 1, so "got 0" belongs to answer 1 and "got 9" to answer 10.
        foreach (var (i, x) in SideBySide(10, 98).Index()) scene.Add(Named($"got {i}", Pic(got[i], x - 80, 472, 92).Floating()).With(answer: i + 1));
        // The row is already in the scene when the counter is put around it. The last words are
        // added to what WithCounter returns, so that must be handed back, not the scene alone. The
        // bear who speaks them is on the closing page, in the panda's arms.
        return WithCounter(scene, part, Page(Place.Beach,
                Together("panda", Pose.Hug, "bear", 0, 1.15f), Friend("fox", -560, Pose.Cheer, 1), Friend("mouse", 560, Pose.Cheer, 1)))
            .Ends("bear", "And everybody needs a hug!");
    }
}
