/*
 * Builds two games about the lesson's words: V7 fills the gap in a sentence, and V8 is a quiz of
 * ten riddles. In V7 a sentence has a picture for before and one for after the word is found. In
 * V8 a question names its answer, and a Thing or Spot of that name has to be on its page. The hats
 * table serves V8 twice, first as the pile that counts the answers and then in the closing picture
 * of AllHatsFly. Valley and SailingBoat are shared by both games.
 */
using static Kestova.Camps.OnTheGround;

namespace Kestova.Camps;

// Words hang in the valley where they are true, and Mouse wears every hat that the wind brings.
public sealed partial class C2_L22
{
    /// <summary>
    /// The water comes after the hills and so covers their lower part. A larger top means a higher
    /// waterline: V7 asks for 80 and V8 for -20.
    /// </summary>
    static Node Valley(Mood hour, Color light, float top) => AsOne(Landscape(new(Place.Hills, hour), 1.3f, 0, 130), Water(top, light));

    /// <summary>
    /// The swell follows the boat's size, so that it hides the hull's lower edge at any scale. A
    /// boat of 680 at height -30 gets a swell 782 wide at about -275.
    /// </summary>
    static Node SailingBoat(float x, float y, float size) => AsOne(Pic(Boat, x, y, size), Near("swell", x, y - size * .36f, size * 1.15f));

    // Each sentence happens as soon as its word is found, and the hat is always there.
    public Node V7()
    {
        static Node There(Mood hour, params IEnumerable<IPiece?> with) => SentenceStages.AboveWords(new(Place.Hills, hour), with);
        // Only the guests are lifted by 115, not the valley or its water. A frog given at -370
        // therefore stands at -255 on the page, which is worth knowing before coordinates are
        // copied from another game.
        static Node OnWater(Mood hour, Color light, params IEnumerable<IPiece?> with) => AsOne(Valley(hour, light, 80), Group("there", 0, 115, 0, 0, with)).Fill();
        static Node Hat(float x, float y, float size) => Pic("🎩", x, y, size).Floating();
        const string evening = "#F5B8C4";
        // A row holds the sentence with its answer in brackets, the other words, and the pictures
        // before and after. Things that stay, such as the bridge at 100, -210, are built twice
        // with the same numbers, so that nothing jumps when the pictures change. In the rain the
        // drops spread as they fall: one that starts 230 to the right of the cloud's middle goes
        // from 480 to 595, and the middle one of the three stops at -170 while its neighbours fall
        // to -280.
        return new C2_L22_V7().OnPages(Place.Hills,
            ("The hat is flying [up].", "down, home",
                There(Mood.Day, King(-250, Pose.PointUp, .9f), Hat(330, -130, 400).Moves(330, 190, .3f, 2.5f)),
                There(Mood.Day, King(-250, Pose.Head, .9f).Feels(Feeling.Surprised), InTheHat(330, 60, 480, Friend("mouse", 0, Pose.Wave, .7f, -60)).Moves(480, 150, .1f, 1.2f))),
            ("The rain is coming [down].", "up, home",
                There(Mood.Day, King(250, Pose.Wave, .8f, wears: "top hat"), Pic("🌧️", -420, 190, 460)),
                There(Mood.Rain, King(250, Pose.Shoulders, .8f, wears: "top hat").Feels(Feeling.Sad), Friend("🐸", -330, Pose.Cheer, .95f),
                    Pic("🌧️", -100, 330, 520).Moves(250, 345, .1f, .6f), AsOne(SideBySide(3, 230).Select((x, i) => Pic("💧", 250 + x, 200, 150).Moves(250 + x * 1.5f, -280 + i % 2 * 110, .6f, .6f))))),
            ("Fox is walking over the [bridge].", "river, boat",
                OnWater(Mood.Evening, evening, Near("stone bridge", 100, -210, 1150), Friend("fox", -100, Pose.Walk, .7f, -30).FacingRight(), Near("swell", 100, -360, 1300)),
                OnWater(Mood.Evening, evening, Near("stone bridge", 100, -210, 1150), Hat(700, 250, 260).Turned(20), Friend("fox", 330, Pose.Run, .72f, -35).FacingRight(),
                    King(50, Pose.Run, .58f, -20).FacingRight(), Friend("🦆", -230, Pose.Walk, .75f, -60).FacingRight(), Near("swell", 100, -360, 1300))),
            ("The frog lives in the [river].", "boat, bridge",
                OnWater(Mood.Day, Color.White, Friend("🐸", 215, Pose.Wave, 1.05f, -370), Near("swell", 215, -300, 900), Near("reeds", -640, -130, 620)),
                // Now the frog has a roof there.
                OnWater(Mood.Day, Color.White, Friend("🐸", 215, Pose.Cheer, 1.05f, -370), Hat(215, 290, 260).Wobbles(9, .2f).Wobbles(9, 1),
                    Pic("🐟", 640, -260, 300).Turned(-30).Bobs(0, 230, .2f, .6f).Bobs(0, 230, 1.4f, .6f), Near("swell", 215, -300, 900), Near("reeds", -640, -130, 620))),
            ("Mouse has a [boat].", "river, bridge",
                OnWater(Mood.Evening, evening, SailingBoat(260, -30, 680), Friend("mouse", 100, Pose.Wave, .85f, -180).Floating()),
                OnWater(Mood.Evening, evening, AsOne(SailingBoat(260, -30, 680), Friend("mouse", 100, Pose.Cheer, .85f, -180).Floating(), Hat(90, 210, 170)).Moves(230, 0, .2f, 2), Friend("🐸", -420, Pose.Swim, 1, -300).FacingRight())),
            ("The wind can [blow] hats away.", "stop, sleep",
                There(Mood.Night, Pic("blowing-cloud", -420, 30, 520), King(400, Pose.Stand, .85f, wears: "top hat")),
                There(Mood.Night, Pic("blowing-cloud", -420, 30, 620).Bobs(60, 0, .1f).Bobs(60, 0, .9f),
                    King(400, Pose.Fly, .85f, -290).Turned(-24).Feels(Feeling.Scared), Hat(60, 260, 260).Turned(20).Moves(800, 330, .2f, 1.4f))));
    }

    /// <summary>
    /// The order matters. V8 gives the hat at index i to answer i + 1, so there are as many rows as
    /// questions, and a new question needs a new row. AllHatsFly takes the odd indices, which are
    /// rabbit, pip, jun, mouse and fox; moving a row changes who is on the bridge at the end.
    /// </summary>
    static readonly (string Who, Sprite Hat)[] hats =
    [
        ("panda", "cook's cap"), ("rabbit", "wizard's hat"), ("bear", "fire hat"), ("pip", "beret"), ("owl", "pilot's cap"),
        ("jun", "farmer's hat"), ("mei", "busby"), ("mouse", "hard hat"), ("grandpa", "police cap"), ("fox", "spy's hat"),
    ];

    public Node V8()
    {
        // Unlike the helper of the same name in V7, this one does not lift its guests: their
        // coordinates are those of the page.
        static Node OnWater(Mood hour, Color light, params IEnumerable<IPiece?> with) => AsOne([Valley(hour, light, -20), .. with]).Fill();
        // Leaf and frog share NearFeet as their height, so the frog's feet rest on the leaf
        // whatever size it has.
        static Node OnALeaf(float x, float size) => AsOne(Oval(x, NearFeet, 280, 70, "#7CCB62", "#3F9150"), Friend("🐸", x, Pose.Stand, size, NearFeet));
        // The name does two jobs: it is what a question's answer is compared with, and it chooses
        // the picture. A name that is missing from the switch gets the boat without any error, so
        // a new word needs its own case here.
        static Node There(string name, float x, float size, params IEnumerable<IPiece?> then) => Thing(name, name switch
        {
            "wind" => "blowing-cloud",
            "hat" => "🎩",
            "house" => "scenery/cottage",
            "bridge" => "scenery/stone bridge",
            "river" => River,
            "up" => Up,
            "down" => Down,
            _ => Boat,
        }, x, size, then);
        static Node Hat(float x, float y, float size) => Pic("🎩", x, y, size).Floating();
        // Called twice for the river's Spot, once for the picture that waits and once for what
        // follows, since one node cannot hang in two places.
        static Node Stream() => Cut("M -50 -150 Q 190 -110 30 -55 Q -250 0 -330 100 H 310 Q 280 20 170 -20 Q 250 -100 60 -150 Z", 14, "#8AD4F8", "#2F8FE0").At(220, -295);
        // These three are made before the quiz because two places need the very same object: the
        // page shows it, and the Instead on that page names it in its "of". A second call to King
        // or Who would make another node, and Instead would then point at one that is not on the
        // page.
        Node pip = Who("pip", -480, Pose.Wave), wet = King(-480, Pose.Shoulders, 1.1f, NearFeet).Feels(Feeling.Sad), cold = King(-480, Pose.Think, 1.1f, NearFeet);

        // A page offers three choices. Where the view holds only two, as for "up", "down" and the
        // second "wind", the third is added through Or. The drops in the rain riddle fan out like
        // those in V7: one that starts at 290 lands at 437.
        var quiz = AskOnPages(Place.Hills, "mouse",
            new("The wind has his black hat! Who is he?", "king", View(Place.Hills, Mood.Day, 1.4f, Spot("frog", -300, -200, 320, 450, Friend("🐸", -300, Pose.Stand, .95f, NearFeet)),
                Spot("king", 220, -90, 420, 680, King(220, Pose.Stand, 1.1f, NearFeet),
                    King(120, Pose.Run, 1.1f, NearFeet).FacingRight().Feels(Feeling.Scared), Hat(400, 100, 300).Moves(560, 200, .1f, .8f).Wobbles(14, 1)), Spot("pip", 740, -200, 320, 450, Who("pip", 740, size: .95f)))),
            new("Whoosh! It takes all our hats away.", "wind", View(Place.Hills, 1.4f, 200, There("boat", -300, 420),
                There("wind", 190, 480, Pic("blowing-cloud", 60, -30, 560).Floating().Bobs(40, 0, .1f).Bobs(40, 0, .8f),
                    Friend("fox", 560, Pose.Fly, .8f, -190).Turned(-24).Feels(Feeling.Surprised).Floating(), Hat(850, 260, 200).Turned(30)), There("house", 740, 420))),
            new QuestionPage("<by=pip>Wait for me, moon! I'm flying …", "up", View(Place.Hills, 1.4f, -100, pip, There("down", 740, 340),
                There("up", 270, 400, new Instead { of = pip }, Pic("🎈", 250, 310, 430).Moves(250, 380, .1f, 1), Friend("pip", 200, Pose.PointUp, 1, -350).Moves(200, -250, .1f, 1).Feels(Feeling.Laughs)))).Or(There("wind", 0, 330)),
            new("It has a door and a roof.", "house", View(Place.Hills, 1.4f, 100, There("hat", -300, 420),
                // It has a hat, too.
                There("house", 220, 620, Near("cottage", 220, -120, 720).Wobbles(3, .1f).Wobbles(3, .8f), Hat(310, 300, 300).Comes(.2f)), There("boat", 740, 420))),
            new("We can walk over it, and our feet stay dry!", "bridge", OnWater(Mood.Evening, "#F5B8C4", There("boat", -390, 330),
                Spot("bridge", 240, -190, 760, 420, Near("stone bridge", 240, -210, 820),
                    King(300, Pose.Run, .56f, -70).FacingRight(), Friend("🦆", 30, Pose.Walk, .6f, -90).FacingRight(), Near("stone bridge", 240, -210, 820), Hat(560, 220, 210).Turned(20)),
                    Spot("frog", 800, -240, 260, 380, OnALeaf(800, .8f)))),
            new QuestionPage("Splash! The rain is coming …", "down", View(Place.Hills, Mood.Rain, 1.4f, wet, There("up", 750, 340),
                There("down", 270, 400, new Instead { of = wet }, King(60, Pose.Cheer, .85f, NearFeet).Feels(Feeling.Surprised), Pic("🌧️", 70, 350, 480),
                    AsOne(SideBySide(3, 210).Select((x, i) => Pic("💧", 80 + x, 260, 170).Moves(80 + x * 1.7f, -300 + i % 2 * 130, .1f, .7f)))))).Or(There("boat", 0, 330)),
            new("Fish and frogs live in it.", "river", View(Place.Hills, Mood.Evening, 1.4f, 200, There("house", -300, 420),
                Spot("river", 220, -290, 620, 300, Stream(), Stream(), Friend("🐸", 80, Pose.Cheer, .95f, -320),
                    Pic("🐟", 400, -230, 260).Turned(-30).Bobs(0, 170, .4f, .5f).Bobs(0, 170, 1.5f, .5f), Near("swell", 90, -330, 340)), There("hat", 740, 420))),
            new QuestionPage("It has red cheeks, and it blows and blows.", "wind", View(Place.Hills, Mood.Evening, 1.4f, -200, cold, There("boat", 790, 300),
                // He has a crown, but not for long.
                There("wind", 310, 440, new Instead { of = cold }, Pic("blowing-cloud", 420, -40, 620).Mirrored().Floating().Bobs(-40, 0, .1f).Bobs(-40, 0, .8f),
                    King(-170, Pose.Head, 1.1f, NearFeet, "top hat").Turned(-9).Feels(Feeling.Surprised), Pic("👑", -420, 240, 250).Turned(-30)))).Or(There("house", 0, 330)),
            new("It's tall and black. Is it for my head?", "hat", View(Place.Hills, Mood.Night, 1.4f, There("house", -300, 420),
                There("hat", 210, 460, Friend("mouse", 210, Pose.Run, 1.2f, NearFeet).FacingRight(), Hat(220, 60, 560).Wobbles(6, .1f).Wobbles(6, .8f)), There("boat", 740, 420))),
            new("It has a big sail. What is it?", "boat", OnWater(Mood.Night, "#8C9CE8", Spot("house", -390, -160, 380, 420, AsOne(Oval(-390, -350, 520, 130, "#3F7268", "#2C5450"), Near("cottage", -390, -160, 420))),
                Spot("boat", 220, -120, 560, 560, SailingBoat(220, -100, 560), SailingBoat(260, -60, 640).Wobbles(5, .1f).Wobbles(5, .8f), Friend("mouse", 110, Pose.Wave, .8f, -200), Hat(95, 165, 150)),
                Spot("frog", 780, -250, 280, 380, OnALeaf(780, .85f)))));
        // Mouse is added before the hats, so that the pile lies over her head and not behind it.
        quiz.Add(Friend("mouse", -830, Pose.Stand, .62f, -420));
        // The pile grows upwards by 46 a hat, from -165 for the first to 249 for the tenth, and
        // every second hat sits 12 further right, so it looks a little crooked. The answer number
        // starts at 1, while the index starts at 0.
        foreach (var (i, hat) in hats.Index()) quiz.Add(Named($"hat {i}", Pic(hat.Hat, -830 + i % 2 * 12, -165 + i * 46, 150)).With(answer: i + 1));
        // AllHatsFly is the picture for the end. Its five friends follow the arch of the bridge: i
        // from 0 to 4 gives the heights -90, -68, -46, -68 and -90, so the one in the middle
        // stands highest. The hats start above them and fly off to places a little further apart,
        // 215 instead of 205.
        return WithCounter(quiz, AllHatsFly()).Ends("mouse", "Blow, wind, blow! Up, up, up! Bye-bye, hats!");
    }

    // Only the king has his again.
    static Node AllHatsFly() => OnTheRiver(Mood.Night, "#8C9CE8", -60,
        Pic("🌕", 250, 330, 220),
        new Confetti(),
        Pic("blowing-cloud", -730, 170, 430).Bobs(50, 0, .3f).Bobs(50, 0, 1.5f),
        AsOne(hats.Where((_, i) => i % 2 == 1).Select((h, i) => AsOne(
            Friend(h.Who, -420 + i * 205, Pose.Head, h.Who == "mouse" ? .75f : .56f, -90 + (2 - Math.Abs(i - 2)) * 22).Feels(Feeling.Surprised).Looks(0, 9).Floating(),
            Pic(h.Hat, -420 + i * 205, 260, 200).Moves(-390 + i * 215, 400 - i % 2 * 70, .2f, 1).Turns(i * 67 % 60 - 30, .2f, 1)))),
        King(680, Pose.Cheer, .62f, -70, "top hat").Feels(Feeling.Proud).Floating(),
        Near("stone bridge", 0, -380, 1960).Lit("#A8A8E0"));
}
