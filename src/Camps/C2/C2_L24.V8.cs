/*
 * Builds ten pages on which Pip is asked to photograph one of three things. Each page names the
 * spot that is the answer, and that spot carries the pieces that come when the photo is taken,
 * ending with a thumb and a white flash. The photos taken gather on a string above the pages, and
 * a view of an album full of thumbs closes the game. Small local functions draw whatever is needed
 * both before and after the tap.
 */
using static Kestova.Camps.OnTheGround;

namespace Kestova.Camps;

// Pip takes ten photos. There is more of Fox's thumb in each.
public sealed partial class C2_L24
{
    /// <summary>
    /// At takes its spots from left to right but draws the asked one last, so that its thumb covers
    /// the neighbours. Taken makes that thumb larger and brings it further in with each photo: 0
    /// gives size .42 and ends at 880, -370, while 8 gives .82 and ends at 800, -306. The number
    /// handed to it is the page's index, so pages that change places need new numbers.
    /// </summary>
    public Node V8()
    {
        // The thumb comes before everything else.
        static Node At(Place place, Mood hour, float x, Node left, Node asked, Node right) => View(place, hour, 1.4f, x, 60, left, right, asked);
        static Node Plays(string who, float x, Pose pose, float size = .85f) => Friend(who, x, pose, size, NearFeet).AtIt();
        // A flash, and there it is again.
        IPiece[] Taken(int photo) =>
        [
            Thumb(1500, -900, .42f + photo * .05f, -38).Moves(880 - photo * 10, -370 + photo * 8, .3f, .4f),
            Box(0, 0, World.Width, World.Height, 0, Color.White).Leaves(.12f).Sounds("fx:pop", 0),
        ];
        static Node Train(float x) => Group("train", x, -130, 0, 0, Pic("🚂", 0, 0, 620), Pic("snowdrift", -60, 190, 330), Pic("snowdrift", 160, 170, 230));
        // y is the only thing that changes: the boat waits at -20 and rides at 210 once the whale
        // has come up below it. Mouse is in the group and goes along.
        static Node Boat(float y) => Group("boat", 200, y, 0, 0, Pic("⛵", 0, 0, 520), Friend("mouse", -100, Pose.Wave, .66f, -166));
        // The evening tint is the same as that of the strip of water in front, so both read as one
        // sea.
        static Node Sea(Mood hour) => Stretched("scenery/sea", 0, -330, 2000, 420).Lit(hour == Mood.Evening ? "#F5B8C4" : Color.White);
        static Node Chess(float x) => AsOne(Pic("scenery/stool", x, -330, 380).Floating(), Pic("chessboard", x, -110, 400));
        static Node House() => Pic("tree house 6", 200, -40, 820).Floating();

        // These are names of snapshots, one for each page in the same order, and not the names of
        // the spots: the album page leaves a photo of the cat, and the last page one of the thumb.
        string[] shown = ["panda", "train", "cat", "me", "clown", "boat", "chess", "snail", "tree house", "thumb"];
        // The word after each request must be the name of one of its page's spots. The boat page
        // calls View itself, because it needs water behind the spots and another strip in front of
        // everything. The last page doesn't use Taken either: that would give a thumb of .87, but
        // here it has to fill the picture, so it is 1.5 and comes in as far as 560.
        var quiz = AskOnPages(Place.Garden, "pip",
            new("Take a photo of Panda! He's playing the piano.", "panda", At(Place.Theatre, Mood.Day, 0, Spot("bear", -330, AsOne(Friend("bear", -330, Pose.PlayTheGuitar, .85f, NearFeet), Pic("🎵", -190, 130, 120))),
                Spot("panda", 200, Plays("panda", 200, Pose.PlayThePiano), [Plays("panda", 200, Pose.PlayThePiano, 1.2f).Feels(Feeling.Laughs), Pic("🎶", 560, 230, 200).Comes(.3f), .. Taken(0)]),
                Spot("rabbit", 740, AsOne(Plays("rabbit", 740, Pose.Drum), Pic("🎵", 880, 130, 120))))),
            new("Choo, choo! Take a photo of the train.", "train", At(Place.Mountains, Mood.Snow, 200, Thing("car", "🚗", -370),
                Spot("train", 200, Train(200), [Train(200).Moves(130, -130, .2f, 1.2f).Wobbles(3, .3f), Friend("🐧", 480, Pose.Cheer, .8f, -420), .. Taken(1)]), Thing("boat", "⛵", 770, 320))),
            new("I love my photo album! Take a photo of it.", "album", At(Place.LivingRoom, Mood.Day, 0, Thing("book", "📖", -350, 400),
                Spot("album", 200, Pic(RedAlbum, 200, -170, 620), [Pic(RedAlbum, 200, -170, 620).Wobbles(5, .9f), Pic(Snapshot("panda"), -200, 280, 280).Moves(90, -160, .2f, .6f),
                    Pic(Snapshot("train"), 620, 280, 280).Moves(330, -170, .4f, .6f), .. Taken(2)]), Thing("bag", "🎒", 780, 380))),
            new("<by=mei>It's me, Mei! Take a photo of me!", "me", At(Place.Beach, Mood.Day, 0, Spot("jun", -330, Who("jun", -330, size: .95f)),
                Spot("me", 200, Who("mei", 200, size: .95f), [Who("mei", 200, Pose.Jump, 1.25f).Feels(Feeling.Laughs), Friend("🦀", 470, Pose.Cheer, .6f, NearFeet), .. Taken(3)]), Spot("grandma", 740, Who("grandma", 740, size: .9f)))),
            new("Look at that big red nose! Who is it?", "clown", At(Place.Circus, Mood.Day, 0, Spot("panda", -330, Who("panda", -330, size: .95f)),
                Spot("clown", 200, AsAClown(Who("fox", 200, size: .95f)), [Who("fox", 200, Pose.Hold, 1.25f, Clown).Feels(Feeling.Laughs), .. Taken(4)]), Spot("seal", 740, Friend("🦭", 740, Pose.Stand, 1, NearFeet)))),
            new("Mouse is on the water.", "boat", View(Place.Beach, Mood.Evening, 1.3f, 0, 60, Sea(Mood.Evening), Spot("duck", -330, -160, 320, 340, Friend("🦆", -330, Pose.Stand, .75f, -300)),
                Spot("frog", 740, -150, 320, 340, AsOne(Oval(740, -285, 280, 70, "#7CCB62", "#3F9150"), Friend("🐸", 740, Pose.Stand, .65f, -285))),
                Spot("boat", 200, Boat(-20), [Friend("🐳", 200, Pose.Cheer, 1.3f, -420), Boat(210).Wobbles(5, .2f), .. Taken(5)]),
                Stretched("scenery/sea", 0, -480, 2000, 320).Lit("#F5B8C4"))),
            new("<by=🐦>Peep! I win! Chess is my favourite game.", "chess", At(Place.Park, Mood.Evening, 200, Thing("ball", "⚽", -370, 250),
                Spot("chess", 200, Chess(200), [Chess(290), Friend("🐦", -30, Pose.Jump, 1, NearFeet).Feels(Feeling.Laughs), Pic("🏆", 30, 200, 260).Comes(.2f), .. Taken(6)]),
                Thing("kite", "🪁", 780, 290))),
            new("Shh! She's asleep under a big flower.", "snail", At(Place.Garden, Mood.Night, 0, Spot("cat", -340, AsOne(Pic("🌳", -250, -130, 620), Friend("🐈", -290, Pose.Sleep, .9f, NearFeet))),
                Spot("snail", 200, AsOne(Pic("🌻", 290, -50, 800), Friend("snail", 70, Pose.Sleep, 1.2f, NearFeet).Feels(Feeling.Asleep)),
                    [Pic("🌻", 290, -50, 800), Friend("snail", 70, Pose.Stand, 1.2f, NearFeet).Feels(Feeling.Surprised), Pic("❗", -60, 130, 190).Comes(.2f), .. Taken(7)]), Spot("mouse", 760, AsOne(Pic("🍄", 830, -190, 480), Friend("mouse", 690, Pose.Sleep, .8f, NearFeet))))),
            new("Elephant is up in the tree! Take a photo of our tree house.", "tree house", At(Place.Forest, Mood.Night, 100, Spot("tent", -360, AsOne(Pic("⛺", -360, -170, 520), Friend("mouse", -360, Pose.Wave, .5f, -164))),
                Spot("tree house", 200, AsOne(House(), Friend("🐘", 200, Pose.Wave, .55f, 130)), [House(), Friend("🐘", 200, Pose.Cheer, .6f, 130).Bobs(0, 90, .1f).Bobs(0, 90, .8f), .. Taken(8)]),
                Spot("house", 770, AsOne(Pic("scenery/cottage", 750, -130, 600), Friend("🐈", 750, Pose.Wave, .45f, 80))))),
            new("Listen to the guitar! It's my favourite song.", "mei", At(Place.Party, Mood.Day, 0, Spot("bear", -340, AsOne(Plays("bear", -340, Pose.Drum), Pic("🎵", -200, 130, 120))),
                Spot("mei", 200, AsOne(Friend("mei", 200, Pose.PlayTheGuitar, .85f, NearFeet), Pic("🎵", 340, 130, 120)), [Friend("mei", 200, Pose.PlayTheGuitar, 1.2f, NearFeet), Thumb(1500, -900, 1.5f, -38).Moves(560, -160, .3f, .5f),
                    Box(0, 0, World.Width, World.Height, 0, Color.White).Leaves(.12f)]), Spot("panda", 740, Plays("panda", 740, Pose.PlayThePiano)))));
        // Pip is added to the quiz and not to a page, so he belongs to none of the ten.
        quiz.Add(Friend("pip", -800, Pose.TakeAPhoto, .95f, -420));
        // The string runs from -580 to 420 and sags by 30 in the middle, half of the 60 in its
        // curve.
        quiz.Add(Stroke("M 0 0 Q 500 60 1000 0", 7, "#FFE9B8").At(-580, 505));
        // Photo i waits for answer i + 1, so the first one hangs there after the first answer and
        // the tenth after the last. They stand 100 apart, from -530 to 370, and lean by -4 and 4
        // in turn.
        foreach (var (i, what) in shown.Index()) quiz.Add(Named($"photo {i}", Pic(Snapshot(what), -530 + i * 100, 452, 104).Turned(i % 2 * 8 - 4)).With(answer: i + 1));
        // In AllThumbs each tile has its own mask, which cuts the thumb off at the photo's edge. i
        // * 47 % 80 - 40 makes the angles look thrown together and yet the same each time: -40, 7,
        // -26, 21, -12, 35.
        return WithCounter(quiz, AllThumbs()).Ends("pip", "Fox! Your thumb is in all my photos!");
    }

    // An album full of it.
    static Node AllThumbs() => View(Place.LivingRoom, Mood.Evening, 1.4f, 0, 60,
        new Confetti(),
        Box(150, -20, 1180, 760, 50, "#E0506F", "#B93358"),
        AsOne(InRows(6, 3, 350, 340, 150, -20).Select((at, i) => Group("photo", at.X, at.Y, 320, 310, new Mask { Radius = 14 },
            Box(0, 0, 320, 310, 0, Strong[i % Strong.Length].Lighter(.4f)), Thumb(i % 3 * 50 - 50, -60, .4f, i * 47 % 80 - 40)))),
        Friend("pip", -690, Pose.Head, 1.3f, -440).FacingRight().Feels(Feeling.Surprised),
        Friend("fox", 800, Pose.Shoulders, 1.05f, -430).Feels(Feeling.Shy));
}
