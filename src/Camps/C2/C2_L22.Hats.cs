/*
 * Builds V7, where words are laid on their places in a valley, and V8, a quiz of ten pages in
 * which hats pile up on Mouse. V7 takes the scene that TapAndSee makes, swaps its pictures for its
 * own, moves the cards and places, and then ties each card to a motion with DoesWhatItSays; the
 * motions look nodes up by name, so they come last. V8 makes its pages from small local helpers
 * and ties one row of hats to each answer. AllHatsFly uses the same table again for the end.
 */
using static Kestova.Camps.OnTheGround;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Words hang in the valley where they are true, and Mouse wears every hat that the wind brings.
public sealed partial class C2_L22
{
    /// <summary>
    /// The water comes after the landscape and so covers it from the height top downwards.
    /// </summary>
    static Node Valley(Mood hour, Color light, float top) => AsOne(Landscape(new(Place.Hills, hour), 1.3f, 0, 130), Water(top, light));

    /// <summary>
    /// The swell is listed after the boat and hides the bottom of its hull. It scales with the
    /// boat: at size 330 it lies about 119 lower and is about 380 wide.
    /// </summary>
    static Node SailingBoat(float x, float y, float size) => AsOne(Pic("⛵", x, y, size).Floating(), Near("swell", x, y - size * .36f, size * 1.15f));

    // Where a word has landed, it does what it says.
    public Node V7()
    {
        // The with expression copies each word and changes only its question, so the lesson's own
        // words stay as they are.
        var scene = TapAndSee([.. Words.Select(w => w with { Question = $"Read! Where is the word {Marked(w.Text)}?" })], Then.FliesHome);
        var part = scene.Get<CardOneTapBlankPart>()!;
        (string Word, float X, float Y, Node There)[] places =
        [
            ("blow", -600, 160, Pic("blowing-cloud", -530, 330, 330).Floating()),
            ("up", 0, 160, AsOne(Pic("🎈", -40, 410, 280).Floating(), Friend("pip", 40, Pose.PointUp, .36f, 215).Floating())),
            ("down", 600, 160, AsOne(Pic("🌧️", 600, 370, 360).Floating(), Pic("💧", 520, 250, 80).Floating(), Pic("💧", 670, 250, 80).Floating())),
            ("river", -600, -165, AsOne(Pic(River, -600, 10, 290).Floating(), Friend("🐸", -480, Pose.Wave, .36f, -110).Floating())),
            ("bridge", 0, -165, Near("stone bridge", 0, -20, 640)),
            ("boat", 600, -165, SailingBoat(600, 20, 330)),
        ];
        // Takes away the pictures that came with the scene. This must happen before the new ones
        // are added, since those have names with the same beginning and would be destroyed too.
        // ToArray makes a copy first, because destroying children while walking through them would
        // disturb the walk.
        foreach (var old in scene.Children.Where(c => c.Name is "house" or "owl" || c.Name.StartsWith("picture of", StringComparison.Ordinal)).ToArray()) old.Destroy();
        // Average throws when there are no cards. It is taken before the first card moves, so all
        // of them shift by the same amount.
        var middle = part.cardTransList.Average(c => c.Position.X);
        // Brings the row of cards to the middle and 140 lower. Cards at -500, -300 and -100 have
        // the average -300, so each moves 300 to the right and they end at -200, 0 and 200.
        foreach (var card in part.cardTransList) card.Position += new Vector2(-middle, -140);
        foreach (var (word, x, y, there) in places)
        {
            // Index 0 puts the picture behind everything already in the scene, so cards and places
            // stay in front of it. The name has to be exactly this, because Does finds the picture
            // by it.
            scene.Add(Named($"picture of {word}", there)).Index = 0;
            scene[$"place of {word}"].Position = new(x, y);
        }
        // The water begins at 60, between the upper row of places at 160 and the lower row at
        // -165, so river, bridge and boat are in the wet half. The reeds cover its two ends.
        scene.Lying(AsOne(Valley(Mood.Day, Color.White, 60), Near("reeds", -900, -230, 460), Near("reeds", 910, -250, 460)));

        // Links one card, its place and the picture that moves. The card is found by the text on
        // its label, and First throws if no card bears that text, so the word must be spelled as
        // in the list of words.
        void Does(string word, string who, float turn, params Vector2[] way) => scene.Add(new DoesWhatItSays
        {
            Card = part.cardTransList.First(c => c.AllBelow<Label>().Any(l => l.Text == word)),
            Place = scene[$"place of {word}"],
            Who = scene[$"picture of {who}"],
            Turn = turn,
            Way = way,
        });

        // The points of a way are offsets from where the picture stands. Up goes to 150, sinks to
        // 60 and stays at 130, so it ends higher than it began; down does the same below zero.
        Does("up", "up", 0, new(0, 150), new(0, 60), new(0, 130));
        Does("down", "down", 0, new(0, -170), new(0, -120), new(0, -170));
        // The boat goes mainly sideways, from 124 on the left to 64 on the right and back, and
        // comes to rest 24 to the right.
        Does("boat", "boat", 0, new(-124, 0), new(64, 12), new(-124, 0), new(24, 12));
        Does("bridge", "bridge", 0, new(0, 40), new(0, 0), new(0, 40));
        Does("river", "river", 0, new(0, 130), new(0, -30), new(0, 130));
        // One card moves all five other pictures. Each gets 14 more than the one before, so they
        // do not move as one block: up goes to 60 and then 90, boat to 116 and then 146.
        foreach (var (i, other) in new[] { "up", "down", "river", "bridge", "boat" }.Index())
            Does("blow", other, 0, new(60 + i * 14, 10), new(90 + i * 14, 0));
        return scene;
    }

    /// <summary>
    /// Row i is the hat for answer i + 1 of V8, so the ten rows match the ten pages. AllHatsFly
    /// takes only the rows with an odd index: rabbit, pip, jun, mouse and fox.
    /// </summary>
    static readonly (string Who, Sprite Hat)[] hats =
    [
        ("panda", "cook's cap"), ("rabbit", "wizard's hat"), ("bear", "fire hat"), ("pip", "beret"), ("owl", "pilot's cap"),
        ("jun", "farmer's hat"), ("mei", "busby"), ("mouse", "hard hat"), ("grandpa", "police cap"), ("fox", "spy's hat"),
    ];

    public Node V8()
    {
        static Node At(Mood hour, float x, params IEnumerable<IPiece?> with) => View(new(Place.Hills, hour), 1.4f, x, 60, with);
        // The valley is put in front of the list and is therefore drawn first, behind the pieces
        // of the page.
        static Node OnWater(Mood hour, Color light, params IEnumerable<IPiece?> with) => AsOne([Valley(hour, light, -20), .. with]).Fill();
        // Finds the picture by the name of the thing. A name that is not listed gets the boat, so
        // frog, king and pip are made with Spot and a picture of their own.
        static Node There(string name, float x, float size, params IEnumerable<IPiece?> then) => Thing(name, name switch
        {
            "wind" => "blowing-cloud", "hat" => "🎩", "house" => "scenery/cottage", "bridge" => "scenery/stone bridge",
            "river" => River, "up" => Up, "down" => Down, _ => "⛵",
        }, x, size, then);
        static Node Hat(float x, float y, float size) => Pic("🎩", x, y, size).Floating();
        // Each of these is both a piece of its page and the one that Instead names, so it must be
        // one and the same node.
        Node pip = Who("pip", -250, Pose.PointUp).Feels(Feeling.Sad), wet = King(-220, Pose.Shoulders, 1.1f, Foot).Feels(Feeling.Sad), cold = King(-230, Pose.Think, 1.1f, Foot);

        // The answer of a page must be the name of one of its spots; wind is the answer twice. On
        // the bridge page the stone bridge is listed again after the king and the duck, so that it
        // is drawn over their feet. The pond page puts a swell over the frog in the same way.
        var quiz = AskOnPages(Place.Hills, "mouse",
            new("Who runs and says: Stop, stop?", "king", At(Mood.Day, 0, Spot("frog", -300, -200, 320, 450, Friend("🐸", -300, Pose.Stand, .95f, Foot)),
                Spot("king", 220, -90, 420, 680, King(220, Pose.Stand, 1.1f, Foot),
                    King(120, Pose.Run, 1.1f, Foot).FacingRight().Feels(Feeling.Scared), Hat(400, 100, 300).Moves(560, 200, .1f, .8f).Wobbles(14, 1)), Spot("pip", 740, -200, 320, 450, Who("pip", 740, size: .95f)))),
            new("Whoosh! I can't see it. Blow, blow!", "wind", At(Mood.Day, 200, There("boat", -290, 330),
                There("wind", 190, 480, Pic("blowing-cloud", 60, -30, 560).Floating().Bobs(40, 0, .1f).Bobs(40, 0, .8f), Friend("fox", 560, Pose.Fly, .8f, -190).Turned(-24).Feels(Feeling.Surprised).Floating(), Hat(850, 260, 200).Turned(30)), There("house", 760, 330))),
            new("My balloon! It's flying …", "up", At(Mood.Day, -100, pip, There("down", 740, 340),
                There("up", 270, 400, new Instead { of = pip }, Pic("🎈", 250, 310, 430).Floating().Moves(250, 380, .1f, 1), Friend("pip", 200, Pose.PointUp, 1, -350).Moves(200, -250, .1f, 1).Feels(Feeling.Laughs).Floating()))),
            new("It has a door and a red roof.", "house", At(Mood.Day, 100, There("hat", -290, 320),
                // It has a hat, too.
                There("house", 220, 620, Near("cottage", 220, -120, 720).Wobbles(3, .1f).Wobbles(3, .8f), Hat(310, 300, 300).Comes(.2f)), There("boat", 760, 320))),
            new("We walk over it. Our feet are dry!", "bridge", OnWater(Mood.Evening, "#F5B8C4", There("boat", -390, 330),
                Spot("bridge", 240, -190, 760, 420, Near("stone bridge", 240, -210, 820),
                    King(300, Pose.Run, .56f, -70).FacingRight().Floating(), Friend("🦆", 30, Pose.Walk, .6f, -90).FacingRight().Floating(), Near("stone bridge", 240, -210, 820), Hat(560, 220, 210).Turned(20)), Spot("frog", 800, -240, 260, 380, Friend("🐸", 800, Pose.Stand, .8f, Foot)))),
            new("Splash! The rain comes …", "down", At(Mood.Rain, 0, wet, There("up", 750, 340),
                There("down", 270, 400, new Instead { of = wet }, King(60, Pose.Cheer, .85f, Foot).Feels(Feeling.Surprised), Pic("🌧️", 70, 350, 480).Floating(), AsOne(SideBySide(3, 210).Select((x, i) => Pic("💧", 80 + x, 260, 170).Floating().Moves(80 + x * 1.7f, -300 + i % 2 * 130, .1f, .7f)))))),
            new("Fish and frogs live in it.", "river", At(Mood.Evening, 200, There("house", -300, 340),
                Spot("river", 220, -290, 620, 300, Near("pond", 220, -310, 820), Near("pond", 220, -310, 820), Friend("🐸", 80, Pose.Cheer, .95f, -320).Floating(), Pic("🐟", 400, -230, 260).Floating().Turned(-30).Bobs(0, 170, .4f, .5f).Bobs(0, 170, 1.5f, .5f), Near("swell", 90, -330, 340)), There("hat", 760, 320))),
            new("Blow, wind, blow! Where are you, wind?", "wind", At(Mood.Evening, -200, cold, There("boat", 790, 300),
                // He has a crown, but not for long.
                There("wind", 310, 440, new Instead { of = cold }, Pic("blowing-cloud", 420, -40, 620).Mirrored().Floating().Bobs(-40, 0, .1f).Bobs(-40, 0, .8f), King(-170, Pose.Head, 1.1f, Foot, "top hat").Turned(-9).Feels(Feeling.Surprised), Pic("👑", -420, 240, 250).Floating().Turned(-30)))),
            new("It's tall and black. Is it for my head?", "hat", At(Mood.Night, 0, There("house", -300, 340),
                There("hat", 210, 460, Friend("mouse", 210, Pose.Run, 1.2f, Foot).FacingRight(), Hat(220, 60, 560).Wobbles(6, .1f).Wobbles(6, .8f)), There("boat", 760, 320))),
            new("It has a yellow sail. What is it?", "boat", OnWater(Mood.Night, "#8C9CE8", Spot("house", -390, -160, 380, 420, AsOne(Oval(-390, -350, 520, 130, "#3F7268", "#2C5450"), Near("cottage", -390, -160, 420))),
                Spot("boat", 220, -120, 560, 560, SailingBoat(220, -100, 560), SailingBoat(260, -60, 640).Wobbles(5, .1f).Wobbles(5, .8f), Friend("mouse", 110, Pose.Wave, .8f, -200).Floating(), Hat(95, 165, 150)), Spot("frog", 780, -250, 280, 380, Friend("🐸", 780, Pose.Stand, .85f, Foot)))));
        // Mouse is added before the hats, so they are drawn in front of her.
        quiz.Add(Friend("mouse", -830, Pose.Stand, .62f, -420).Floating());
        // The hats make a tower: each is 46 higher than the last, from -165 to 249, and every
        // second one is 12 to the right so that it looks a little crooked.
        foreach (var (i, hat) in hats.Index()) quiz.Add(Named($"hat {i}", Pic(hat.Hat, -830 + i % 2 * 12, -165 + i * 46, 150).Floating()).With(answer: i + 1));
        // In AllHatsFly the five hat owners stand in an arch like the bridge: their heights are
        // -90, -68, -46, -68 and -90. Their hats turn by -30, -23, -16, -9 and -2 degrees.
        return WithCounter(quiz.ChangesPlaces(-4, -7, -9), AllHatsFly()).Ends("mouse", "Blow, wind, blow! Up, up, up! Bye-bye, hats!");
    }

    // Only the king has his again.
    static Node AllHatsFly() => OnTheRiver(Mood.Night, "#8C9CE8", -60,
        Pic("🌕", 250, 330, 220).Floating(),
        new Confetti(),
        Pic("blowing-cloud", -730, 170, 430).Floating().Bobs(50, 0, .3f).Bobs(50, 0, 1.5f),
        AsOne(hats.Where((_, i) => i % 2 == 1).Select((h, i) => AsOne(
            Friend(h.Who, -420 + i * 205, Pose.Head, h.Who == "mouse" ? .75f : .56f, -90 + (2 - Math.Abs(i - 2)) * 22).Feels(Feeling.Surprised).Looks(0, 9).Floating(),
            Pic(h.Hat, -420 + i * 205, 260, 200).Floating().Moves(-390 + i * 215, 400 - i % 2 * 70, .2f, 1).Turns(i * 67 % 60 - 30, .2f, 1)))),
        King(680, Pose.Cheer, .62f, -70, "top hat").Feels(Feeling.Proud).Floating(),
        Near("stone bridge", 0, -380, 1960).Lit("#A8A8E0"));
}
