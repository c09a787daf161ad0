/*
 * Builds three pages about music: questions on swings in the forest, a talk between Bear and Snail
 * at the piano, and questions at the camp fire. V5 makes its five questions with the local Ask,
 * which takes light, view and swing heights from a running number. V6 sets up lines and pictures
 * first and then adds music to single lines of the finished talk. V7 writes its questions out and
 * uses Tool and Found for the things to tap. Both question pages end with After, where sentences
 * return with new pictures.
 */
namespace Kestova.Camps;

// Music on swings and at the camp fire. The piano is too heavy for any of them.
public sealed partial class C2_L21
{
    /// <summary>It hangs from above the picture. Whoever is there stands on its board.</summary>
    static Node Swing(float x, float y, params IEnumerable<IPiece?> there)
    {
        // Pieces in the group count from the point where the cords are fastened, 600 above the
        // middle of the picture. A swing at y = -330 has its cords end at -930, and that is also
        // the foot height of the fox on the closing page. Pieces handed in come last and so lie in
        // front of the cords and the board.
        var swing = AsOne([Cord("#FFF3D6", 10, new(-190, 0), new(-190, y - 600)), Cord("#FFF3D6", 10, new(190, 0), new(190, y - 600)), Box(0, y - 612, 430, 50, 18, "#D9965F", "#9A6040"), .. there]);
        return swing.At(x, 600);
    }

    /// <summary>
    /// Out to one side, across, back and to rest: the turns end at .6, 1.6, 2.6 and 3.3, and the
    /// next one waits .1 each time. With wide negative the swing starts to the other side.
    /// </summary>
    static Node Moving(Node swing, float wide = 13) => swing.Turns(wide, .1f, .5f).Turns(-wide, .7f, .9f).Turns(wide, 1.7f, .9f).Turns(0, 2.7f, .6f);

    /// <summary>
    /// The crowns are put last on purpose: they lie over the upper corners and over all that the
    /// caller passes in.
    /// </summary>
    static Node Wood(float zoom, float x, Mood mood, params IEnumerable<IPiece?> with) => View(Place.Forest, mood, zoom, x, 60, [.. with, Near("crown", -600, 650, 1100), Near("crown", 620, 650, 1100)]);

    public Node V5()
    {
        var turn = 0;
        // Indexed by the number of the question, so there must be at least as many entries as
        // calls of Ask.
        Mood[] hours = [Mood.Day, Mood.Day, Mood.Evening, Mood.Evening, Mood.Night];
        QuestionPage Ask(string line, string right, string one, string other, Func<float, Node[]> played)
        {
            // The arguments of AskOnPages are worked out from left to right, so the questions get
            // 0 to 4 as they stand there. Moving a question changes its light, zoom and swing
            // heights too.
            var n = turn++;
            // For n = 4 this gives zoom 1.45, no shift and night. The sorting at the end moves the
            // right spot behind the wrong ones in the list, so that its player and notes aren't
            // covered by them.
            return new(line, right, Wood(1.3f + n % 3 * .15f, n % 2 * 200, hours[n], Among(right, n, one, other).Select((name, i) =>
            {
                // x depends only on the place in the row, y on place and question together: each
                // question uses the heights -290, -240 and -190 once, and they wander by one place
                // from question to question.
                var (x, y) = ((i - 1) * 610f, -290 + (i + n) % 3 * 50f);
                // The picture's middle is 180 above the end of the cords; the -600 only turns this
                // into the swing's own counting. The piano is drawn bigger than the rest.
                Node Hangs() => Swing(x, y, Pic(PictureOf(name), 0, y - 600 + 180, name == "piano" ? 450 : 350).Floating());
                // The spot's middle is 190 above y, so that it covers the thing and not just the
                // board. Wrong spots get an empty list and have nothing to show. For the right
                // one, each node called "swings" is put on a moving swing in the same place, and
                // the others are taken over unchanged.
                return Spot(name, x, y + 190, 430, 440, Hangs(),
                    name == right ? [.. played(x).Select(p => p.Name == "swings" ? Moving(Swing(x, y, p.At(0, y - 600))) : p), Named("tune", AsOne()).Sounds(tunes[name], .1f), Note(x + 230, 260, .5f, 190)] : []);
            }).OrderBy(spot => spot.Name == right)));
        }
        // Stands at 0, 0, since only Ask knows how high the board hangs. Without the name "swings"
        // the player would stay there and get no swing.
        static Node Up(string who, float size = .85f) => Named("swings", AsOne(Plays(who, 0, size, 0)));
        // The panda is the one player who isn't made with Up: it stands on the ground at x, with a
        // bang 330 to each side that is gone after 1. Below, Words is read from 0 to 4, and the
        // pictures show guitar, piano, violin, trumpet and flute in that order, so the two have to
        // be changed together.
        return AskOnPages(Place.Forest, "rabbit",
            Ask("Which one is too heavy for a swing?", "piano", "flute", "guitar",
                x => [Plays("panda", x, 1, NearFeet), Pic("💥", x - 330, -330, 260).Comes(.1f).Leaves(1), Pic("💥", x + 330, -330, 260).Comes(.1f).Leaves(1)]),
            Ask("Which one do you blow?", "flute", "piano", "violin", _ => [Up("mouse", 1.2f)]),
            Ask("Which one has strings?", "violin", "trumpet", "flute", _ => [Up("mei")]),
            Ask("It's red, and it has strings.", "guitar", "violin", "trumpet", _ => [Up("fox")]),
            Ask("You blow it, and it's very loud.", "trumpet", "guitar", "piano", _ => [Up("zarir")]))
            .After(
                ([("rabbit", Words[0].Sentence)], Wood(1.4f, 0, Mood.Day,
                    Friend("🐿️", 620, Pose.Dance, 1.1f, NearFeet),
                    Moving(Swing(-200, -330, Plays("fox", 0, 1.35f, -930))))),
                ([("rabbit", Words[1].Sentence)], TooHeavy()),
                ([("rabbit", Words[2].Sentence)], Wood(1.6f, 200, Mood.Evening,
                    Plays("mei", -200, 1.5f, -540),
                    Friend("🐻", 470, Pose.Sleep, 1, -400),
                    Pic("💤", 620, 60, 200).Comes(.6f))),
                ([("rabbit", Words[3].Sentence)], Wood(1.5f, -200, Mood.Evening,
                    Plays("zarir", -460, 1.5f, -540).FacingRight(),
                    Friend("rabbit", 380, Pose.Ears, 1.1f, NearFeet).Feels(Feeling.Surprised).Moves(560, NearFeet, .5f, 1.2f),
                    Pic("💨", -20, 60, 330).Mirrored().Comes(.4f))),
                // As long as the forest.
                ([("rabbit", Words[4].Sentence)], Wood(1.3f, 0, Mood.Night,
                    LongFlute(),
                    Friend("mouse", -770, Pose.Mouth, 1, -430).FacingRight(),
                    Friend("🐦", -180, Pose.Cheer, .7f, -95).Bobs(0, 60, .5f),
                    Friend("red bird", 180, Pose.Cheer, .7f, -95).Bobs(0, 60, .9f),
                    Friend("🐦", 540, Pose.Cheer, .7f, -95).Bobs(0, 60, 1.3f))));
    }

    /// <summary>
    /// The rings are 134 and 138 high, the tube 120, so they stand out a little above and below.
    /// The birds on the closing page stand at -95, just under the tube's upper edge at -150 + 60 =
    /// -90.
    /// </summary>
    static Node LongFlute() => AsOne(
    [
        Box(130, -150, 1480, 120, 56, "#FFB26B", "#E8823F"),
        Box(-600, -150, 90, 134, 30, "#F0685F", "#C23F4C"),
        Box(700, -150, 110, 138, 30, "#F0685F", "#C23F4C"),
        .. SideBySide(7, 150).Select(x => Oval(x + 60, -140, 62, 48, "#7A3B20")),
    ]);

    // It comes through the swing.
    static Node TooHeavy() => Wood(1.5f, 0, Mood.Day,
        Cord("#FFF3D6", 10, new(-330, 600), new(-330, 130)),
        Cord("#FFF3D6", 10, new(330, 600), new(330, 200)),
        Plays("panda", 0, 1.4f, NearFeet).Feels(Feeling.Surprised),
        Box(-640, -390, 330, 50, 18, "#D9965F", "#9A6040").Turned(-14),
        Box(640, -390, 330, 50, 18, "#D9965F", "#9A6040").Turned(20),
        Pic("💥", -400, -300, 230).Comes(.2f).Leaves(1.4f),
        Pic("💥", 400, -300, 230).Comes(.2f).Leaves(1.4f));

    /// <summary>Keys on which one can walk. Their upper edge is at y.</summary>
    static Node Keys(float y, float wide) => AsOne(
    [
        Box(0, y - wide * 1.6f, 2100, wide * 3.2f, 0, "#5A4658", "#3A2E40"),
        .. SideBySide(13, wide).Select(x => Box(x, y - wide * 1.1f, wide - 8, wide * 2.2f, 16, Color.White, "#D9DEEC")),
        .. SideBySide(12, wide).Where((_, i) => i % 7 is not 2 and not 6).Select(x => Box(x, y - wide * .5f, wide * .5f, wide * 1.1f, 12, "#4A4458", "#1E1A2A")),
    ]);

    public Node V6()
    {
        // Lines and pictures go together by position. There are six lines and seven pictures: the
        // last one, with the bow and the flowers, comes after the talk. Where Snail is on the
        // keys, Keys stands before her in the list so that she lies in front, and her feet are a
        // bit below the keys' upper edge: -290 for keys at -250.
        var talk = TalkInPictures(
            [
                ("bear happy", "Snail, do you play the flute?"),
                ("snail sad", "No, I don't. I have no hands."),
                ("bear", "Do you play the piano?"),
                ("snail surprised", "It's too big for me! Oh!"),
                ("bear surprised", "Listen! What a nice song!"),
                ("snail proud", "I play the piano with my foot!"),
            ],
            View(Place.LivingRoom, 1.4f, 0, 40,
                Friend("bear", 420, Pose.Mouth, 1.6f, -620).OnFace(Pic(Flute, 0, 0, 100), .34f, .62f).Looks(-8, -4),
                Friend("snail", -420, Pose.Stand, 1.1f, -400).FacingRight()),
            View(Place.LivingRoom, 1.9f, 300, 0,
                Friend("snail", 0, Pose.Stand, 2.3f, -560).Feels(Feeling.Sad),
                Pic(Flute, 590, -300, 480).Turned(-45)),
            View(Place.LivingRoom, Mood.Evening, 1.3f, -200, 40,
                Friend("bear", 60, Pose.PlayThePiano, 1.4f, -440).Looks(8, -8),
                Friend("snail", 700, Pose.Stand, .5f, -345).Feels(Feeling.Surprised)),
            View(Place.LivingRoom, Mood.Evening, 2, -300, 60,
                Keys(-130, 250),
                Friend("snail", 100, Pose.Eyes, 1.35f, -230).Feels(Feeling.Surprised).Bobs(0, 70, 1.1f, .15f),
                Note(-330, 330, 1.2f, 260)),
            View(Place.LivingRoom, Mood.Evening, 1.7f, 100, 0,
                Friend("bear", -380, Pose.Listen, 1.8f, -800).FacingRight().Feels(Feeling.Surprised),
                Keys(-250, 150),
                Friend("snail", 620, Pose.Walk, .9f, -290).Feels(Feeling.Happy).Moves(330, -290, .2f, 2),
                Note(200, 330, .5f, 200),
                Note(620, 300, 1.1f, 170)),
            View(Place.LivingRoom, Mood.Night, 1.6f, 300, 0,
                Friend("bear", 560, Pose.Dance, 1.15f, -330),
                Keys(-210, 190),
                Friend("snail", -330, Pose.Cheer, 1.7f, -290).FacingRight().Feels(Feeling.Proud).Moves(-130, -290, .2f, 2),
                Note(-700, 330, .5f, 200),
                Note(200, 330, 1.1f, 230)),
            View(Place.LivingRoom, Mood.Night, 1.6f, 0, 0,
                Friend("bear", 330, Pose.Clap, 1.5f, -560).Feels(Feeling.Happy),
                Keys(-250, 150),
                Friend("snail", -330, Pose.Bow, 1.3f, -300),
                Pic("💐", -690, -190, 300).Comes(.4f)));
        // Every key that she crawls over sounds.
        Sounds(2, "piano:E5 G5 A5 G5");
        // Just two notes, as she only hops once here, at 1.1, right after the tune has begun.
        Sounds(3, "piano:E5 - - G5");
        // Her way over the keys takes from .2 to 2.2, and the tune sets in during it.
        Sounds(4, "piano:E5 D5 C5 D5 E5 E5 E5");
        Sounds(5, "piano:C5 D5 E5 G5 E5 D5 C5");
        return talk;

        // line counts from 0: 2 is the third line, with Bear at the piano. This relies on the
        // children of talk standing in the order of the lines, so a line put in before them shifts
        // the tunes. The added group has no size and only carries the sound, which starts at 1. It
        // can only be called once talk is built.
        void Sounds(int line, string tune) => talk.Children[line].Add(Group("tune", 0, 0, 0, 0).Sounds($"tune@{tune}", 1));
    }

    public Node V7()
    {
        // Each is both a piece of its page and the node that Instead names, so it has to be the
        // same object in both places. When the right thing is found, the friend who stood waiting
        // makes room and appears again further right, dancing or singing.
        Node snail = Friend("snail", -620, Pose.Stand, .9f, NearFeet), rabbit = Friend("rabbit", -620, Pose.Listen, 1.05f, NearFeet);
        // The type is written out where Or follows, because a bare new(...) has no type to call a
        // method on. Tool and Found must carry the same names as the answers. In the closing
        // picture with the tent the times build on each other: gust at .5, tent off at .8, Bear
        // startled at 1.2, gust gone at 1.8. The sentences there repeat the praise without "Yes!".
        return AskOnPages(Place.CampSite, "snail",
            new QuestionPage("It's small and brown, and it has strings.", "violin", View(Place.CampSite, Mood.Evening, 1.3f, snail, Tool("drum", 690),
                Found("violin", 60, 480, new Instead { of = snail }, Plays("mei", 60, 1.25f, NearFeet), Friend("snail", -480, Pose.Dance, .9f, NearFeet))), "Yes! Mei is playing the violin.").Or(Tool("piano", 0)),
            new QuestionPage("Fox plays it, and we all sing.", "guitar", View(Place.CampSite, Mood.Evening, 1.5f, 200, rabbit, Tool("trumpet", 700),
                Found("guitar", 60, 520, new Instead { of = rabbit }, Plays("fox", 60, 1.2f, NearFeet), Friend("rabbit", -420, Pose.Sing, .9f, NearFeet), Friend("pip", -760, Pose.Sing, .9f, NearFeet))), "Yes! This red guitar is Fox's.").Or(Tool("drum", 0)),
            // One of them can't.
            new("It looks like a pencil, and it can sing.", "flute", View(Place.CampSite, Mood.Night, 1.4f, -200, Spot("pencil", "✏️", -620, -230, 420), Tool("guitar", 690),
                Found("flute", 60, 480, Plays("mouse", 60, 1.4f, NearFeet))), "Yes! Blow, Mouse! It's a flute."),
            new QuestionPage("Toot, toot! Wake up, Bear!", "trumpet", View(Place.CampSite, Mood.Day, 1.3f, Tool("violin", 720),
                Found("trumpet", 180, 460, Friend("bear", -560, Pose.Jump, 1, -330).Feels(Feeling.Surprised).Bobs(0, 190, .2f), Plays("zarir", 180, 1.1f, NearFeet))), "Yes! Good morning! The trumpet is loud!").Or(Tool("guitar", 0)))
            .After(
                ([("snail", "This red guitar is Fox's.")], View(Place.CampSite, Mood.Evening, 1.5f, 470,
                    Friend("rabbit", 720, Pose.Sing, .9f, -330),
                    Friend("pip", 420, Pose.Sing, 1, -400),
                    Plays("fox", -260, 1.5f, -500))),
                ([("snail", "Mei is playing the violin.")], View(Place.CampSite, Mood.Night, 1.8f, -260, 40,
                    Pic("🌕", -560, 280, 300),
                    Plays("mei", 60, 1.9f, -800),
                    Note(560, 330, .4f, 200))),
                // The tent flies off, and he lies there.
                ([("snail", "Good morning! The trumpet is loud!")], View(Place.CampSite, 1.5f, -470,
                    Friend("bear", 420, Pose.SleepInBed, 1, -380).Does(Pose.Ears, 1.2f).Feels(Feeling.Surprised, 1.2f),
                    Near("orange tent", 420, -90, 900).Moves(520, 900, .8f, .9f).Turns(-40, .8f, .9f),
                    Plays("zarir", -540, 1.4f, -560).FacingRight(),
                    Pic("💨", -60, 60, 260).Mirrored().Comes(.5f).Leaves(1.8f))),
                // Even a snake comes out of its basket and dances.
                ([("snail", "Blow, Mouse! It's a flute.")], View(Place.CampSite, Mood.Evening, 1.7f, 0, 40,
                    Plays("mouse", -360, 2, -620).FacingRight(),
                    Friend("🐍", 480, Pose.Cheer, .9f, -170).Floating().Wobbles(8, .3f, .4f).Wobbles(8, 1.6f, .4f),
                    Pic("🧺", 480, -240, 470))));
    }
}
