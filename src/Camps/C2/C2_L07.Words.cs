/*
 * Holds three pages: words to put on a picture, a letter song with lanterns, and sentences with a
 * gap to read. V2 and V6 hand their questions to MissingWords.Ask and AskOnPages, each with a
 * picture for before and one for after the answer. V4 works in steps on a C3_L07_V4 object: Stage
 * builds the scene, then the buttons are restyled, ActedOut gets the pictures for the letters, and
 * last the buttons are named.
 */
using static Kestova.Camps.LetterSong;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Words, letters and the morning after.
public sealed partial class C2_L07
{
    // Each word is put on a picture, which goes on.
    public Node V2()
    {
        // Each question has its text, the right word, the wrong words in one string with commas,
        // the line that follows, a place, and a function that draws the picture. That function
        // serves both states: found is false before the word is put there and true after it.
        // Pieces that don't look at found, like the table at the party, therefore stay where they
        // are, and the rest change. A null in the list stands for no piece, as with the bell
        // before Mei wakes up.
        return MissingWords.Ask(new NamedHere(), Place.Garden,
            // This one only blows at candles.
            new($"{FindTheWord("wolf")}. Put it on the picture.", "wolf", "worm, watch", "Puff! Thank you, wolf!", new(Place.Party), found =>
            [
                Friend(Wolf, 210, found ? Pose.Cheer : Pose.Sit, 1.6f, Feet),
                Table(-430, -330, 560, 200),
                Pic(found ? "blown out cake" : "🎂", -430, -40, 430),
                found ? AsOne(Pic("💨", -130, 60, 280).Mirrored().Floating(), Friend("🐖", -820, Pose.Cheer, 1, Feet)) : Friend("🐖", -820, Pose.Stand, 1, Feet).Feels(Feeling.Surprised),
            ]),
            new($"Now find {Marked("worm")}.", "worm", "watch, yawn", "Oh! That isn't a noodle!", new(Place.Kitchen, Mood.Evening), found =>
            [
                Friend("bear", -600, found ? Pose.Head : Pose.Hold, 1.35f, Feet, found ? null : "🥢").Feels(found ? Feeling.Surprised : Feeling.Hungry).FacingRight(),
                Friend("🪱", 90, found ? Pose.Cheer : Pose.Stand, found ? 1.5f : 1.2f, -150).Floating(),
                Pic("🍜", 90, -190, 720),
            ]),
            new($"{FindTheWord("watch")}.", "watch", "yawn, zoo", "Ring, ring! Wake up, Mei!", new(Place.Bedroom) { Without = Furnishing.Bed }, found =>
            [
                found ? Friend("mei", -480, Pose.Ears, 1.3f, Feet).Wears(Clothes.Pyjamas).Feels(Feeling.Surprised) : Friend("mei", -480, Pose.SleepInBed, 1.1f, Feet),
                found ? Pic("owl's watch/awake", 200, -50, 700).Wobbles(16, .1f, .1f).Wobbles(16, .5f, .1f) : Pic("owl's watch/7", 250, -90, 620),
                found ? Pic("🔔", 520, 240, 230).Floating().Wobbles(20, .3f) : null,
            ]),
            new($"Now find {Marked("yawn")}.", "yawn", "zoo, wolf", "Yawn! Good night, Mei.", new(Place.Bathroom, Mood.Night) { Without = Furnishing.Bath }, found =>
            [
                Bath(-110, -230, 1300,
                    Friend("mei", -110, Pose.Think, 1.5f, -400).Feels(found ? Feeling.Asleep : Feeling.Tired),
                    found ? AsOne(Pic("rubber-duck", -110, 340, 220).Floating().Comes(.3f), Pic("💤", 240, 260, 230).Floating().Comes(.6f)) : Pic("rubber-duck", 290, -60, 240).Floating()),
            ]),
            // Who is at the zoo to look at whom?
            new($"And the last one: {Marked("zoo")}.", "zoo", "wolf, worm", "Look! The lion is looking at Mei!", new(Place.Zoo), found => found
                ? [Friend("mei", -520, Pose.Wave, 1.2f, -330), Friend("fox", -150, Pose.Shrug, 1.2f, -330),
                    AsOne([.. SideBySide(6, 170).Select(x => Plank(x - 350, -60, 34, 780, "#8A93A8")), Plank(-350, 330, 940, 40, "#8A93A8")]),
                    Friend(Lion, 400, Pose.Hold, 1.4f, Feet, "📷"), Friend("🐁", 400, Pose.Cheer, .9f, 250).Floating()]
                : [Sign("ZOO", -110, Feet, "#2F7D5C", 520), Friend("🐘", -560, Pose.Wave, 1.5f, Feet), Friend(Lion, 330, Pose.Sit, 1.4f, Feet)]));
    }

    // Lanterns shine when they are sung, the moon is a dance floor, and each letter has a page for whoever it brings.
    public Node V4()
    {
        // Keep hold of this object: the buttons and the alphabet are reached through it, while the
        // page itself is the scene that Stage returns.
        var song = new C3_L07_V4();
        // Stage has to run before the loops below, which work on the buttons of the finished song.
        // The four pairs at the end set the order w, x, y, z, which the pictures and the alphabet
        // further down must follow.
        var scene = song.Stage("owl", new(Place.Zoo, Mood.Night), "mei",
            [
                Friend("🐺", -600, Pose.Cheer, .85f, -420),
                Friend("mei", -200, Pose.Cheer, .9f, -380),
                Friend("owl", 200, Pose.Cheer, .9f, -380),
                Friend("fox", 600, Pose.Cheer, .85f, -420),
            ],
            18,
            ["Small w, small x, sing with me!", "Good night, wolf, and good night, fox!"],
            ("🐺", "w, w, wolf."), ("🦊", "x, x, fox."), ("🪀", "y, y, yo-yo."), ("🦓", "z, z, zebra."));
        // Turns the song's plain letter buttons into paper lanterns by changing their shapes in
        // place, so whatever else the buttons do is kept.
        foreach (var lantern in song.a_btns)
        {
            // The exclamation mark only quiets the compiler. If a button had no shape under this
            // name, the next line would throw.
            var paper = lantern.Node["default"].Get<Shape>()!;
            (paper.Color, paper.Bottom, paper.Radius) = ("#FFF3C9", "#F3C77A", 120);
            // The shape for a chosen button gets the same radius as the paper, or its corners
            // would stick out from the round lantern.
            lantern.Node["sel"].Get<Shape>()!.Radius = 120;
            // The 0 puts the cap before the button's other children, so the paper covers its inner
            // edge. It is 26 high around 170 and so reaches from 157 to 183.
            lantern.Node.Add(Box(0, 170, 130, 26, 8, "#B5543F"), 0);
            // The same cap at the bottom, mirrored by the sign of y. Keep the two alike.
            lantern.Node.Add(Box(0, -170, 130, 26, 8, "#B5543F"), 0);
        }
        // First comes the moon as a floor: an oval 1500 high around y -560, so its top is at 190,
        // with four craters. The cord for the lanterns hangs from 500 at the ends to 420 in the
        // middle. Then follow four pairs of pictures, one pair for each letter in the order of
        // Stage, so a pair that is moved goes with the wrong letter.
        song.ActedOut(scene.Lying(AsOne(
            Oval(0, -560, 1900, 1500, "#FFF3C4", "#F2C978"),
            Oval(-560, -330, 260, 90, "#F0D08A"), Oval(330, -360, 330, 100, "#F0D08A"), Oval(480, 30, 170, 70, "#F7DFA0"), Oval(-240, 60, 210, 80, "#F7DFA0"),
            Cord("#D9B27A", 8, new(-1000, 500), new(-600, 440), new(0, 420), new(600, 440), new(1000, 500)))),
            (On(Place.Forest, Mood.Night, Pic("🌕", 0, 110, 640), Friend(Wolf, 0, Pose.Cheer, 1.4f, -460)),
                // Now the worm sings, too.
                On(Place.Forest, Mood.Night, Pic("🌕", -200, 110, 640), Friend(Wolf, -260, Pose.Cheer, 1.3f, -460).FacingRight(), Friend("🪱", 330, Pose.Cheer, 1.2f, -450))),
            (On(Place.Street, Mood.Evening, Friend("fox", 0, Pose.Stand, 1.1f, -330).InAHole().Feels(Feeling.Laughs), Pic("front of a box", 0, -300, 640)),
                // An ox has an x, too.
                On(Place.Farm, Mood.Day, Friend("fox", 0, Pose.RideAHorse, 1, -460, "🐂"))),
            (On(Place.Playground, Mood.Day, Friend("mei", -130, Pose.PointUp, 1, -470), Pic("🪀", 290, -60, 380).Floating().Bobs(0, -140, .1f, .4f).Bobs(0, -140, 1, .4f)),
                // It has caught her.
                On(Place.Playground, Mood.Evening, Friend("owl", -60, Pose.Head, 1, -470).Feels(Feeling.Surprised),
                    Pic("🪀", 60, -250, 330).Floating().Wobbles(16, .1f).Wobbles(16, .7f), Friend("mei", 480, Pose.Laugh, .85f, -450))),
            (On(Place.Desert, Mood.Evening, Friend("🦓", 0, Pose.Cheer, 1.4f, -460)),
                // Ducks know what stripes on a road are for.
                On(Place.Street, Mood.Day, Friend("🦓", 0, Pose.Lie, 1.7f, -480),
                    AsOne(Enumerable.Range(0, 3).Select(i => Friend("🐥", 90 + i * 150, Pose.Walk, .5f, -250 - i * 40).Floating())))));
        // Each letter is heard with its word.
        song.alphabet = ["w, w, wolf.", "x, x, fox.", "y, y, yo-yo.", "z, z, zebra."];
        // Buttons and lines are matched by place alone, and Zip stops at the shorter list: a fifth
        // button would keep its old name without any error. The lines are the same as those given
        // to Stage, so change them in both places.
        foreach (var (button, line) in song.a_btns.Zip(song.alphabet)) button.Node.Name = line;
        return scene;
    }

    // Every question has a page of its own, with the words beside it.
    public Node V6()
    {
        // The word in square brackets is the answer, and the next text lists the wrong ones. After
        // the place and the zoom, the first piece is the whole picture before the answer, and the
        // pieces after it make the picture that follows. That is why a first picture with several
        // things is wrapped in AsOne: without it, the second thing would only be seen after the
        // answer.
        return AskOnPages(Place.Forest, "mei",
            ToRead("Knock, knock! Who's at my door? It's a [wolf]!", "worm, yawn", "Mmm! He has a pizza for me!", new(Place.LivingRoom, Mood.Evening), 1.3f,
                AsOne(Pic("scenery/door", 160, 75, 680), Friend("mei", -500, Pose.Listen, 1.25f, Feet).Feels(Feeling.Surprised)),
                Pic("scenery/open door", 200, 85, 720), Friend(Wolf, 90, Pose.Hold, 1.5f, Feet, "🍕"), Friend("mei", -500, Pose.Cheer, 1.25f, Feet)),
            ToRead("Who's in Owl's book? It's a [worm]!", "watch, wolf", "It can read all night!", new(Place.Library, Mood.Night), 1.5f,
                AsOne(Friend("owl", -530, Pose.Think, 1.3f, Feet).FacingRight(), Pic("📖", 110, -170, 680)),
                Friend("🪱", 110, Pose.Stand, 1.5f, -190).Floating(), Pic("👓", -54, 140, 230).Floating(), Pic("📖", 110, -230, 680),
                Friend("owl", -530, Pose.Head, 1.3f, Feet).Feels(Feeling.Surprised).FacingRight()),
            ToRead("What's the time? Owl looks at her [watch].", "yawn, worm", "Oh no! Her watch is asleep, too!", new(Place.Park, Mood.Night), 1.4f,
                Friend("owl", -230, Pose.Think, 1.5f, Feet),
                Friend("owl", -600, Pose.Shrug, 1.2f, Feet).Feels(Feeling.Surprised),
                Pic("owl's watch/asleep", 70, -10, 780).Floating().Wobbles(4, .2f), Pic("💤", 370, 360, 220).Floating().Comes(.3f)),
            ToRead("I'm so tired! I have to [yawn].", "wolf, watch", "Aaah! Now we all have to yawn!", new(Place.Bedroom, Mood.Night), 1.5f,
                Friend("mei", -230, Pose.Hold, 1.4f, Feet, "🧸").Feels(Feeling.Tired),
                AsOne(new[] { ("bear", -700), ("fox", -340), ("owl", 300) }.Select(who => Friend(who.Item1, who.Item2, Pose.Stand, 1.1f, -330).Feels(Feeling.Tired))),
                Friend("mei", -30, Pose.Think, 1.5f, -520).Feels(Feeling.Tired)));
    }
}
