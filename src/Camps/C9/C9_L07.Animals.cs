/*
 * Builds four pages of a lesson about muddy, tired and thirsty animals: V3 asks riddles about who
 * is in the mud, and V4, V6 and V9 let a sentence be put together from words on wood. Each method
 * works the same way: a table written out in the method pairs words with pictures, the table is
 * turned into what a part object or a quiz needs, and the finished scene comes back as a Node.
 * Answers are places in word lists and not words, so the order and spelling of those lists matter
 * as much as the pictures. The four methods do not call one another; they share the small drawing
 * helpers between them, such as Wooden, Muddy and Splash, and the colour of the mud.
 */
using static Kestova.Lessons.Pages;
using static Kestova.Lessons.Scenic;
using static Kestova.Lessons.SentenceStages;

namespace Kestova.Camps;

// Who is in the mud, who is tired, and how many of them are there?
public sealed partial class C9_L07
{
    /// <summary>
    /// V3, V4 and V9 dye the 💦 picture with this, and Splash fills its blots with it, so flying mud
    /// and clinging mud keep one colour when it is changed here. The pool in V3 is not touched by
    /// it: that is painted with MudTop and MudFoot.
    /// </summary>
    static readonly Color Brown = "#7A5133";

    // Somebody is covered with mud, until he comes up and shakes it off.
    public Node V3()
    {
        (string Lines, string Who, float Size, Node? With)[] riddles =
        [
            ("It has small round ears and a very big mouth. | It blows bubbles.", "🦛", 860, Pic("🫧", -330, 130, 260)),
            ("It has a horn and very bad eyes. | It's looking for its glasses.", "🦏", 860, Pic("👓", -120, 130, 260)),
            ("Its tail stands up like a flag. | And it has teeth outside its mouth!", Warthog, 760, null),
            ("It's small, and it can't find its mother. | Here comes a long nose, and it pulls.", "🐘", 620, null),
            ("It's orange under all that brown. | It's asking: \"Is this chocolate?\"", "🐾🦊", 740, null),
        ];
        (string Who, Pose Does, Backdrop Where, float Zoom)[] guess =
        [
            ("pip", Pose.Think, new(Place.River), 1.3f), ("owl", Pose.UseATelescope, new(Place.Desert, Mood.Evening), 1.5f), ("rabbit", Pose.Ask, new(Place.Jungle, Mood.Rain), 1.4f),
            ("mouse", Pose.Explain, new(Place.Forest, Mood.Night), 1.6f), ("bear", Pose.Think, new(Place.Mountains, Mood.Evening), 1.3f),
        ];
        // The three arrays run in the order of riddles, so one index means the same riddle in
        // data, hidden and obj. The muddy picture is found by name, Who followed by " in mud", so
        // a new riddle needs a picture called that. It rises from -700 to 270 minus half the size,
        // which keeps big animals lower: 860 stops at -160, 620 at -40. Riddle 3 alone gets a
        // second elephant that pulls, and the small one moves to -210 to make room; the index is
        // written out, so moving that row means changing it too.
        var part = new C9_L07_V3
        {
            data = [.. riddles.Select(r => new DD { txt = Pages.Lines(r.Lines), sound = Pages.InOneBreath(r.Lines) })],
            hidden = [.. riddles.Select((r, i) => Later(InTheMud(i, [Pic($"{r.Who} in mud", 0, 0, r.Size * 1.25f).Floating().At(0, -700).Moves(0, 270 - r.Size * .5f, .2f, 1.2f).Wobbles(4, 1.6f).Wobbles(4, 3)])))],
            obj = [.. riddles.Select((r, i) => Later(InTheMud(i,
                [i == 3 ? Friend("🐘", 230, Pose.Cheer, 1.8f, -420) : null, AsOne(Pic(r.Who, 0, 0, r.Size).Floating(), r.With).Sized(1.2f).At(i == 3 ? -210 : 0, -250).Moves(i == 3 ? -210 : 0, i == 3 ? -60 : 10, 0, .4f)],
                Pic(Dyed("💦", Brown), -620, -60, 250).Floating().Comes(.2f), Pic(Dyed("💦", Brown), 620, -60, 250).Floating().Mirrored().Comes(.3f))))],
        };
        // Scene is given the same hidden and obj arrays that part holds, so a page needs to be in
        // the array to reach both. The muddy pages are passed before the clean ones.
        return Scene(part, Landscape(new(Place.Hills), 1.3f, 0, 60), AsOne(part.hidden), AsOne(part.obj));

        // Now the mud is at the right, and now at the left.
        static int Side(int riddle) => riddle % 2 == 0 ? 1 : -1;

        // Somebody else stands before it each time, at another hour. Whoever bathes is seen as far as the mud lets him.
        Node InTheMud(int i, IEnumerable<IPiece?> bathes, params IEnumerable<IPiece?> splashes)
        {
            // guess is read by the riddle's number, so it needs at least as many rows as riddles,
            // or this throws. The muddy and the clean page of a riddle both come through here with
            // the same i, which gives them the same guest, place, hour and zoom; only the animal
            // and the splashes differ between them.
            var (who, does, where, zoom) = guess[i];
            // The colour of the water inside the ripples. Each ripple is a brown oval with a
            // slightly smaller one of this colour laid on it, so just a rim is left: 1080 against
            // 1050 wide leaves 15 at either side. Swap the two and the rim is gone.
            var wet = MudTop.Mix(MudFoot, .3f);
            // The pool is drawn around its own middle and then lowered as a whole by 370, so a
            // stone at 110 ends up at -260. The ripples below are not lowered like this; their
            // numbers are already those of the finished picture. Reeds come before the water in
            // the list, so that their feet are behind it.
            var pool = AsOne(
                Pic("scenery/reeds", -560, 230, 330).Floating(), Pic("scenery/reeds", 560, 220, 290).Floating(),
                Cut("M -720 0 C -740 -120 -560 -190 -380 -196 C -200 -240 60 -214 240 -220 C 480 -226 700 -130 720 0 C 740 180 400 260 0 260 C -420 260 -710 170 -720 0 Z", 18, MudTop, MudFoot),
                Stroke("M -640 -40 C -600 -120 -470 -150 -360 -156 M 420 -170 C 540 -160 620 -110 650 -50", 22, "#FFFFFFA0"),
                Pic("🪨", 640, 110, 190), Pic("🪨", -650, 100, 150)).At(0, -370);
            // Path strings count y downwards, while Oval and Pic count it upwards. That is why the
            // strokes around 284 to 326 belong to the ovals around -310, and why a number can't be
            // carried from one to the other without turning its sign. The four bubbles start
            // bobbing .3 apart, through k, so they don't move in step.
            var ripples = AsOne(
            [
                Oval(0, -310, 1080, 150, "#A67650"), Oval(0, -318, 1050, 136, wet), Oval(0, -304, 860, 84, "#A67650"), Oval(0, -312, 840, 78, wet),
                Stroke("M -470 326 Q -430 296 -350 284 M 330 284 Q 420 294 460 322 M -240 326 Q -150 314 -60 312", 14, "#FFFFFF90"),
                .. new[] { (-590, -330, 100), (-430, -420, 70), (480, -420, 90), (610, -340, 70) }.Select((at, k) => AsOne(
                    Oval(at.Item1, at.Item2, at.Item3, at.Item3 * .7f, "#A67650", "#6F4A30"), Oval(at.Item1 - 14, at.Item2 + 12, at.Item3 * .3f, at.Item3 * .2f, "#FFFFFFA0")).Bobs(0, 14, k * .3f)),
            ]);
            // The masked group hides the animal below the mud. It sits 140 up and is 900 high, so
            // its lower edge is at 140 - 450 = -310, just where the ripples lie; its content is
            // moved back by -140, so bathers still use the pool's numbers. The order pool, bath,
            // ripples, splashes lets the ripples cover the cut edge. Side puts pool and guest
            // apart: for riddle 0 the pool is at 250 and the guest at -730, for riddle 1 at -250
            // and 730.
            return View(new(where.Place, where.Mood), zoom, i * 90 - 180, 60,
                Friend(who, -730 * Side(i), does, who == "mouse" ? 1.5f : 1.2f, -420),
                AsOne([pool, Group("bath", 0, 140, 1500, 900, new Mask(), AsOne(bathes).At(0, -140)), ripples, .. splashes]).At(Side(i) * 250, 0));
        }
    }

    // Words stand on wood.
    static Node Wooden(Node word)
    {
        // Wooden changes the very node it is given and hands it back, so it can be wrapped around
        // a new button or called for its effect alone, as V9 does. The node must already carry a
        // Shape; without one this line throws.
        word.Get<Shape>()!.Color = "#F0C48C";
        // The surface is added and not replaced, so call Wooden once for a node.
        word.Add(new Surface { Material = Material.Wood });
        return word;
    }

    /// <summary>
    /// Questions about who is what, answered with a whole sentence. In each row, Who is a place in
    /// the list of animals and How a place in the list of words further down: 1 and 3 make "The
    /// lions are tired." Page is the picture that goes with the question and Then the one that
    /// follows it. Where ByWord is used it gets three looks, as many as the answer has words, and
    /// their order tells the little story. Seen adds the plain only for the hills; elsewhere it
    /// puts null in the list.
    /// </summary>
    public Node V4()
    {
        // Marks a row without a lead-in. It still goes into question2 as it is, but the sound is
        // chosen by comparing with it, so that only the question is spoken for such a row.
        const string no = C9_L07_V4.NoLeadIn;
        static Node Seen(Place place, Mood mood, params IEnumerable<IPiece?> there) => Sentences.BesideWords(new(place, mood), [place == Place.Hills ? Plain(mood) : null, .. there]);
        static Node Yawns(float x) => Friend("🦁", x, Pose.SitOnTheGround, 1.25f).Feels(Feeling.Tired);
        static Node Asleep(float x) => AsOne(Friend("🐾🦁", x, Pose.Sleep, 1.05f, -300), Pic("tufts", x, -330, 850).Floating());
        static Node ByWord(params Node[] looks) => Group("by word", 0, 0, 0, 0, [new TurnsWithWords(), .. looks]);
        static Node Antelopes() => AsOne(new[] { -560, 60 }.Select((x, i) => AsOne(Oval(x, -350, 430, 50, "#8A6A3050"),
            Pic("💨", x + 310, -310, 230).Floating(), Pic(Leaping, x, -60, 720).Floating().Bobs(0, 90, .1f + i * .2f))));
        (string LeadIn, string Question, int Who, int How, Node Page, Node Then)[] asked =
        [
            ("Listen! Somebody is yawning under the tree.", "Who is tired?", 1, 3,
                // Pip comes with a pillow.
                Seen(Place.Hills, Mood.Evening, Acacia(-230, 170, 1100, Mood.Evening), ByWord(
                    AsOne(Yawns(-620), Yawns(130)),
                    AsOne(Asleep(-680), Yawns(130)),
                    AsOne(Asleep(-680), Asleep(190), Friend("pip", -245, Pose.Carry, .85f, -430, "pillow").Comes(.1f)))),
                Seen(Place.Hills, Mood.Night, Acacia(-130, 230, 1250, Mood.Night), Friend("🐾🦁", -500, Pose.Sleep, 1.15f, -290), Friend("🐾🦁", 500, Pose.Sleep, 1.15f, -290),
                    Pic("tufts", -500, -330, 1000).Floating(), Pic("tufts", 500, -330, 1000).Floating(), Friend("pip", 0, Pose.Hush, .95f, -420), Pic("💤", 60, 290, 300).Floating().Comes(.2f))),
            (no, "Who is dirty, and proud of it?", 0, 5,
                Seen(Place.Jungle, Mood.Day, Pic(Mud, -200, -330, 1300).Floating(), ByWord(
                    AsOne(Muddy(-560), Muddy(20)),
                    AsOne(Muddy(-560).Bobs(0, 130, .1f), Muddy(20).Bobs(0, 130, .3f), Pic(Dyed("💦", Brown), -270, 250, 300).Floating().Comes(.2f)),
                    AsOne(Muddy(-690), Muddy(200), Friend("fox", -270, Pose.Head, 1, -430).Feels(Feeling.Surprised), Splash(-270, -170, 190), Splash(-260, 130, 110)))),
                Seen(Place.Jungle, Mood.Day, Pic(Mud, -200, -330, 1300).Floating(), Muddy(-650).Bobs(0, 110, .1f), Muddy(310).Bobs(0, 110, .4f),
                    AsOne(Friend("fox", -200, Pose.Cheer, 1.1f, -430), Splash(-200, -150, 220), Splash(-190, 170, 120)).Bobs(0, 60, .2f))),
            ("Whoosh! What was that?", "Who is fast?", 3, 0,
                Seen(Place.Desert, Mood.Day, ByWord(
                    Antelopes(),
                    AsOne(Pic("💨", 250, -290, 290).Floating(), Pic(Leaping, 500, 90, 700).Floating().Moves(-620, 90, 0, .5f), Pic(Leaping, 1100, -30, 900).Floating().Moves(-130, -30, 0, .5f)),
                    AsOne(Pic("🐌", 230, -250, 330), Antelopes().Sized(.7f).At(-330, 60)))),
                Seen(Place.Desert, Mood.Day, 
                    AsOne(new[] { -800, -600, -420 }.Select((x, i) => Pic(Leaping, x + 900, 40, 230).Floating().Moves(x, 60, .1f + i * .1f, .7f))),
                    Pic("💨", -190, 20, 260).Floating().Comes(.4f), Pic("🐌", 330, -130, 620).Turns(-360, .1f, 1.1f), Pic("💫", 330, 290, 260).Floating().Comes(.5f))),
            ("There's a long striped line.", "Who is thirsty?", 2, 1,
                Seen(Place.Hills, Mood.Day, Pic(WaterHole, 270, -150, 600), AsOne(SideBySide(4, 250).Select(x => Friend("🦓", x - 620, Pose.Stand, 1.05f).FacingRight())).StridesTo(240, 0)),
                Seen(Place.Hills, Mood.Day, Pic(WaterHole, 270, -150, 600), AsOne(SideBySide(4, 250).Select((x, i) => Friend("🦓", x - 400, i == 3 ? Pose.Bow : Pose.Stand, .95f).FacingRight())), Pic("💦", 300, 100, 300).Floating().Comes(.3f))),
            ("They can smell Fox's sausage.", "And who is hungry?", 1, 4,
                Seen(Place.CampSite, Mood.Night, Friend("🐾🦁", -1150, Pose.Stand, 1).FacingRight().StridesTo(-590, Ground),
                    Friend("🐾🦁", -620, Pose.Stand, 1.1f).FacingRight().StridesTo(-90, Ground), Friend("fox", 220, Pose.Hold, 1.1f, holds: "sausage").Feels(Feeling.Scared)),
                Seen(Place.CampSite, Mood.Night, Friend("🐾🦁", -760, Pose.Jump, .9f).FacingRight(), Friend("🐾🦁", -230, Pose.Cheer, 1).FacingRight(),
                    Pic("sausage", 330, -60, 300).Floating().Moves(-130, 330, .1f, .4f), Friend("fox", 330, Pose.Run, 1.1f).Feels(Feeling.Scared).Moves(1600, Ground, .2f, .9f))),
        ];
        // The numbers in asked point into this list, so a word put in the middle would shift the
        // right answers. Three takes the right word and those 5 and 2 places further on, round the
        // six; these are always three different words. It then sorts them by i * 5 % 7, which
        // differs for each i from 0 to 5. For 1, thirsty, it takes 1, 0 and 3 with keys 5, 0 and
        // 1, and gives fast, tired, thirsty, the right one at place 2. For 3 it gives tired, wet,
        // dirty, the right one at place 0.
        string[] How = ["fast", "thirsty", "wet", "tired", "hungry", "dirty"];
        // The right one, and two others; it lies somewhere else each time.
        string[] Three(int how) => [.. new[] { how, (how + 5) % 6, (how + 2) % 6 }.OrderBy(i => i * 5 % 7).Select(i => How[i])];
        // Words as large as the room beside the picture.
        const float x = -42, y = 200;
        // Three is called twice for a row, once for the words shown and once to find the right one
        // among them. That works because it gives the same order for the same number; with a
        // random order the answer would point at another word. The middle answer is 1 in each row,
        // which is "are" in text1, since all the animals are plural. The stage and the pictures on
        // it are given the same x and y, so move them through those constants.
        var part = new C9_L07_V4
        {
            m_btn = Wooden(Sentences.WordModel(74, 40)),
            s_parent = Group("sentence", x, y, 2400, 1800),
            data =
            [
                .. asked.Select(a => new C9_L07_V4_Data
                {
                    question2 = a.LeadIn,
                    question = a.Question,
                    text = ["The rhinos", "The lions", "The zebras", "The antelopes", "are"],
                    text1 = ["is", "are"],
                    text2 = Three(a.How),
                    answer = [a.Who, 1, Array.IndexOf(Three(a.How), How[a.How])],
                    s_obj = Sentences.OnStage(a.Page, a.Then, x, y),
                    sound = Spoken(a.LeadIn == no ? a.Question : $"{a.LeadIn} {a.Question}"),
                }),
            ],
        };
        // The spoken answer is read back out of the finished data, so this has to come after data
        // is filled. The first row gives "The lions are tired." The "are" is written out here and
        // not looked up, so it must go on agreeing with the middle answer.
        foreach (var page in part.data) page.audio = Spoken($"{page.text[page.answer[0]]} are {page.text2[page.answer[2]]}.");
        // The word button and the pictures of all rows go through Models, not into s_parent. The
        // pictures are gathered from data, so a new row in asked is included by itself.
        return On(Place.Hills, Scene(part, part.s_parent, Models([part.m_btn, .. part.data.Select(d => d.s_obj)])));
    }

    // They gallop: one pushes off, one flies, one lands, and sand flies behind them.
    static Node Rhinos(float goes) => AsOne(new[] { (-540, 9, Pose.Stand, Feeling.None), (-10, 0, Pose.Run, Feeling.None), (530, -9, Pose.Stand, Feeling.Happy) }.Select((rhino, i) => AsOne(
        Pic("💨", rhino.Item1 - 270, -240, 210).Floating().Mirrored(), Pic("💨", rhino.Item1 - 350, -190, 120).Floating().Mirrored(),
        Friend("🦏", rhino.Item1, rhino.Item3, 1.1f, Ground + 10).FacingRight().Feels(rhino.Item4).Turned(rhino.Item2)).Bobs(0, 30, i * .15f))).Moves(goes, 0, .1f, 1);

    // With their noses in the water.
    static Node Drinking() => AsOne(new[] { (-40, -30, 350), (-20, -160, 450) }.Select(at => Pic("zebra eats", at.Item1, at.Item2, at.Item3).Mirrored()));

    // They all want Fox's ice cream.
    static Node Chase(float goes) => AsOne(
    [
        .. new[] { (-60, -130, .42f), (240, -150, .42f), (540, -120, .42f), (830, -140, .42f), (-190, -270, .56f), (180, -290, .56f), (520, -260, .56f), (860, -280, .56f), (30, -430, .7f), (440, -440, .7f), (830, -420, .7f) }
            .Select((at, i) => AsOne(Pic("💨", at.Item1 + 230 * at.Item3, at.Item2 + 60, 170 * at.Item3), Friend("🐾🦁", at.Item1, Pose.Run, at.Item3, at.Item2).Meant()).Bobs(0, 24, i * .1f)),
        Friend("fox", -580, Pose.Run, 1.05f, holds: "🍦").Feels(Feeling.Scared),
    ]).Moves(goes, 0, .1f, 1);

    /// <summary>
    /// Sentences of three parts: how many, who, and what they are doing. The pictures must bear out
    /// the amount: "a lot of" has a herd of 8, a flock of 12 or 11 running lions, and "a few" has
    /// three animals. Then often repeats the whole of Page and adds a visitor or a sound, so a
    /// change to one has to be made in the other as well. Rhinos, Flock and Chase take the distance
    /// to go instead: 0 for the first picture, more for the second. Flock lifts just every other
    /// bird by it.
    /// </summary>
    public Node V6()
    {
        // The words in seen must be spelled exactly as in these lists. They are looked up with
        // Array.IndexOf, which gives -1 for a word it doesn't find, and that would go into the
        // answer without any error here.
        string[] many = ["A lot of", "A few"], does = ["are drinking", "are sleeping", "are running", "are flying"], who = ["zebras", "lions", "birds", "rhinos"];
        (string Many, string Who, string Does, Node Page, Node Then)[] seen =
        [
            ("A lot of", "zebras", "are drinking",
                AboveWords(new(Place.Hills, Mood.Evening), Plain(Mood.Evening), Pic(WaterHole, 320, -235, 840), Kit.Herd("🦓", 8, -490, -390, 560, 390, 340), Drinking()),
                AboveWords(new(Place.Hills, Mood.Evening), Plain(Mood.Evening), Pic(WaterHole, 320, -235, 840), Kit.Herd("🦓", 8, -490, -390, 560, 390, 340), Drinking(), Pic("💦", 300, 60, 260).Floating().Comes(.2f), Friend("🐘", 1300, Pose.Stand, 1).Moves(760, Ground, .1f, 1))),
            ("A few", "lions", "are sleeping",
                AboveWords(new(Place.Hills), Plain(), Acacia(0, 210, 1060), AsOne([.. SideBySide(3, 580).Select(x => Friend("🐾🦁", x + 40, Pose.Sleep, .8f, -270)), Pic("tufts", -300, -300, 1000).Floating(), Pic("tufts", 430, -300, 1000).Floating()])),
                AboveWords(new(Place.Hills), Plain(), Acacia(0, 210, 1060),
                    AsOne([.. SideBySide(3, 580).Select(x => Friend("🐾🦁", x + 40, Pose.Sleep, .8f, -270)), Pic("tufts", -300, -300, 1000).Floating(), Pic("tufts", 430, -300, 1000).Floating()]),
                    Friend("mouse", 340, Pose.Hush, .7f).Comes(.1f), Pic("💤", 560, 230, 230).Comes(.3f))),
            ("A lot of", "birds", "are flying",
                AboveWords(new(Place.River), Flock(0)),
                AboveWords(new(Place.River), Flock(40), Friend("fox", -60, Pose.Head, .9f).Feels(Feeling.Surprised))),
            ("A few", "rhinos", "are running",
                AboveWords(new(Place.Desert, Mood.Evening), Rhinos(0)),
                AboveWords(new(Place.Desert, Mood.Evening), Rhinos(90))),
            ("A few", "birds", "are sleeping",
                AboveWords(new(Place.Forest, Mood.Night), Bough(), AsOne(SideBySide(3, 460).Select(x => Friend("🦉", x + 60, Pose.Sleep, .8f, -70)))),
                AboveWords(new(Place.Forest, Mood.Night), Bough(),
                    AsOne(SideBySide(3, 460).Select((x, i) => i < 2 ? Friend("🦉", x + 60, Pose.Sleep, .8f, -70) : Pic("🦉", x + 60, 110, 380).Floating().Turns(180, .1f, .4f).Moves(x + 60, -210, .1f, .5f))),
                    Pic("💤", -200, 330, 230).Comes(.2f))),
            ("A lot of", "lions", "are running",
                AboveWords(new(Place.Beach), Chase(0)),
                AboveWords(new(Place.Beach), Chase(-130))),
        ];
        // Used for the sentence group and again for each picture on its stage, so the two are
        // moved together.
        const float y = 70;
        // Each of the three wooden buttons is made anew, because Wooden alters the node it gets
        // and each field needs a node of its own. Tm_btn is no wooden word but a pale box with a
        // yellow border; both its shape and its label are set not to take touches.
        var part = new C9_L07_V6
        {
            s_parent = Group("sentence", 0, y, 1920, 1100),
            Lm_btn = Wooden(Sentences.WordModel(56, 70, -16)),
            Bm_btn = Wooden(Sentences.WordModel(56, 70, -16)),
            Rm_btn = Wooden(Sentences.WordModel(56, 70, -16)),
            Tm_btn = Box(),
            data =
            [
                .. seen.Select((s, i) =>
                {
                    // The right one lies somewhere else each time.
                    string[] three = [.. who.Where(w => w != s.Who).Take(2).Append(s.Who).OrderBy(w => (Array.IndexOf(who, w) + i) % who.Length)];
                    // three holds the first two wrong animals from who and the right one, sorted
                    // by their place in who plus the row number, going round after four. In row 1
                    // the lions are right: zebras get 1, lions 2 and birds 3, so the lions lie in
                    // the middle and the answer is 1. In row 4 the birds are right: zebras get 0,
                    // lions 1 and birds 2, so the answer is 2. The place is looked up after
                    // sorting, in the same array that is shown.
                    return new C9_L07_V6_Data
                    {
                        s_obj = Sentences.OnStage(s.Page, s.Then, 0, y),
                        text = many,
                        text1 = three,
                        text2 = does,
                        answer = [Array.IndexOf(many, s.Many), Array.IndexOf(three, s.Who), Array.IndexOf(does, s.Does)],
                    };
                }),
            ],
        };
        // All four buttons and the picture of each row are passed to Models; a button added to
        // part above has to be added to this list by hand, while rows come along by themselves.
        return On(Place.Hills, Scene(part, part.s_parent, Pages.Models([part.Lm_btn, part.Bm_btn, part.Rm_btn, part.Tm_btn, .. part.data.Select(d => d.s_obj)])));

        static Node Box() => Group("box", 0, 0, 0, 34,
            new Shape { Color = "#FFFDF5", Radius = 30, Border = 8, BorderColor = Color.Yellow, Touchable = false },
            new Node("Txt") { With = { new Label("", 56) { Weight = 800, Wrap = false, Touchable = false } } }.Fill());
    }

    // Of a big tree, whose trunk is at the edge.
    static Node Bough() => AsOne(
    [
        Stroke("M -960 560 C -900 200 -940 -200 -980 -560", 190, "#A9704A", "#7C4F33"),
        Stroke("M -930 170 C -700 60 -300 110 0 90 C 300 70 560 110 860 60", 54, "#B57C52", "#8A5838"),
        Stroke("M 420 90 C 520 140 600 150 690 190", 24, "#A9704A", "#7C4F33"),
        .. new[] { (-800, -10, 200), (-880, 330, 330), (700, -180, 190), (880, -40, 230), (800, -90, 160) }.Select(leaves => Pic("scenery/bush", leaves.Item1, leaves.Item2, leaves.Item3 * 1.3f).Floating()),
    ]);

    /// <summary>
    /// Rhino and mud are put together around 0 and then moved to x as one, so a Bobs added by the
    /// caller carries the mud along with the skin. In Splash, the drips hang from the blot: each is
    /// centred .4 of its length below the blot's middle. At size 210 the longest is about 158 long
    /// and reaches from 16 above that middle to 142 below it. Their radius is half their width,
    /// which rounds the ends.
    /// </summary>
    static Node Muddy(float x) => AsOne(Friend("🦏", 0, Pose.Stand, 1.25f), Splash(80, -45, 210), Splash(160, -190, 100), Splash(-100, -215, 90)).At(x, 0);

    // Mud that runs down.
    static Node Splash(float x, float y, float size) => AsOne(
    [
        Oval(x, y, size, size * .46f, Brown),
        .. new[] { (-.32f, .4f), (-.08f, .75f), (.12f, .5f), (.31f, .62f) }.Select(d => Box(x + d.Item1 * size, y - d.Item2 * size * .4f, size * .13f, d.Item2 * size, size * .065f, Brown)),
    ]);

    // None of them flies in a row with another.
    static Node Flock(float up) => AsOne(new[] { (-780, 150), (-560, 330), (-430, 90), (-230, 260), (-60, 60), (60, 380), (240, 190), (420, 20), (480, 350), (650, 170), (840, 330), (850, 40) }.Select((at, i) =>
        Pic(i % 4 == 1 ? "red bird flies" : "blue bird flies", at.Item1, at.Item2 * .8f, 200 + i * 37 % 90).Floating().Moves(at.Item1 - 60, at.Item2 * .8f + up * (i % 2), .1f + i * .03f, 1.5f)));

    // Two bumps with eyes, and the tip of a snout. The rest is under water.
    static Node Eyes() => AsOne(
        Stroke("M -330 70 Q 0 130 330 70 M -250 120 Q 0 170 250 120", 12, "#FFFFFFA0").At(0, -80),
        AsOne(new[] { -95, 95 }.SelectMany(x => new[] { Cut("M -85 50 Q -90 -70 0 -76 Q 90 -70 85 50 Q 0 70 -85 50 Z", 8, "#7CC95E",
            "#4F9A3E").At(x, -80), Oval(x, -62, 88, 88, "#FFFDF0"), Oval(x, -66, 30, 74, "#1E2A1A"), Oval(x - 12, -44, 16, 18, Color.White) })),
        Cut("M -120 40 Q -130 -30 -50 -40 Q 0 -20 50 -40 Q 130 -30 120 40 Q 0 66 -120 40 Z", 8, "#8AD46B", "#57A545").At(0, -190), Oval(-48, -178, 22, 16, "#2F5A26"), Oval(48, -178, 22, 16, "#2F5A26"));

    /// <summary>
    /// Eight sentences to be laid word by word. The slashes show where each is divided, so "a lot
    /// of" stays in one piece. After the sentence come two pictures, and the second often goes on
    /// where the first stopped: the rhinos stride to -250 and 250, and InMud has them wallowing at
    /// those same places. Move one and the other has to follow. In Branch the two owls sleep in
    /// both pictures, while three parrots arrive in the first and sing in the second, so that only
    /// a few birds are asleep.
    /// </summary>
    public Node V9()
    {
        // These helpers set the scene. What they are given is made 1.15 times as large and then
        // shifted by -60 and 60, so numbers in the table are not final: an x of 380 ends at 380 *
        // 1.15 - 60 = 377. The plain that At adds stays outside this and keeps its size. Dry is At
        // by day, and InTheJungle is Elsewhere in the rain.
        static Node Dry(params IEnumerable<IPiece?> there) => At(Mood.Day, there);
        static Node At(Mood mood, params IEnumerable<IPiece?> there) => Sentences.BesideWords(new(Place.Hills, mood), [Plain(mood), AsOne(there).Sized(1.15f).At(-60, 60)]);
        static Node InTheJungle(params IEnumerable<IPiece?> there) => Elsewhere(new(Place.Jungle, Mood.Rain), there);
        static Node Elsewhere(Backdrop where, params IEnumerable<IPiece?> there) => Sentences.BesideWords(where, AsOne(there).Sized(1.15f).At(-60, 60));
        static Node InMud(float up) => AsOne(Pic(Mud, 0, -330, 1400).Floating(), Muddy(-250).Bobs(0, up, .1f), Muddy(250).Bobs(0, up, .4f));
        var part = new C9_L07_V9();
        var quiz = Sentences.WordByWord(part, Place.Hills, Grows.Tree, 0, 0,
            ("There are / a lot of / antelopes.",
                Dry(Kit.Herd(Antelope, 5, -290, -420, 500, 460, 300), Kit.Herd(Antelope, 7, -1500, -400, 560, 480, 300).StridesTo(230, -400)),
                Dry(Friend("fox", 0, Pose.Cheer, .8f, -60).Feels(Feeling.Surprised).Floating().Bobs(0, 60, .2f), Kit.Herd(Antelope, 22, 130, -420, 1250, 480, 330).Bobs(0, 40, .1f))),
            ("Only / a few birds / are / asleep.",
                Sentences.BesideWords(new(Place.Forest), Branch(false)),
                Sentences.BesideWords(new(Place.Forest), Branch(true), Pic("💤", -560, 430, 230).Floating().Comes(.1f))),
            ("The herd / is / waiting.",
                At(Mood.Evening, Pic(WaterHole, 420, -60, 760).StridesTo(380, -160), Kit.Herd("🐃", 7, -170, -420, 640, 460, 290)),
                At(Mood.Evening, Pic(WaterHole, 380, -160, 760), Friend("🐘", 1500, Pose.Bow, 1.25f).Moves(730, Ground, .1f, .8f), Kit.Herd("🐃", 7, -170, -420, 640, 460, 290))),
            ("Rhinos / love / mud.",
                InTheJungle(Pic(Mud, 0, -330, 1400).Floating(), Friend("🦏", -1100, Pose.Stand, 1.25f).FacingRight().StridesTo(-250, Ground), Friend("🦏", -560, Pose.Stand, 1.25f).FacingRight().StridesTo(250, Ground)),
                InTheJungle(InMud(150), Pic(Dyed("💦", Brown), -150, 230, 420).Floating().Comes(.2f))),
            ("This antelope / can / jump / high.",
                Elsewhere(new(Place.Desert), Friend("fox", 200, Pose.Eat, 1.05f, holds: "🥪"), Pic(Antelope, -430, -140, 480).StridesTo(-130, 0)),
                Elsewhere(new(Place.Desert), Friend("fox", 200, Pose.Head, .95f).Feels(Feeling.Surprised), Pic(Leaping, -430, -140, 560).Floating().Moves(130, 330, .1f, .7f))),
            ("Who / is / at / the waterhole?",
                At(Mood.Night, Pic(WaterHole, 0, -60, 1300), Eyes().StridesTo(0, 70, 1.7f)),
                At(Mood.Night, Pic(WaterHole, 0, -60, 1300), Friend("🐊", 0, Pose.Cheer, 1.2f, -240).Floating(), Pic("💦", -430, 230, 330).Floating().Comes(.1f), Pic("💦", 430, 230, 330).Floating().Mirrored().Comes(.2f))),
            ("The elephant / has / a long / trunk.",
                Elsewhere(new(Place.Zoo), Elephant(330, 1.8f).StridesTo(130, Ground), Friend("mei", -430, Pose.Hold, 1, holds: "🍦")),
                Elsewhere(new(Place.Zoo), Friend("🐘", 200, Pose.Cheer, 1.9f), Friend("mei", -430, Pose.Shrug, 1).Feels(Feeling.Surprised), Pic("🍦", -430, 30, 260).Floating().Moves(60, 330, .1f, .5f))),
            ("Everybody / gets / a shower.",
                At(Mood.Evening, Elephant(2100, 1.5f).StridesTo(330, Ground), Friend("🐾🦁", -100, Pose.Stand, .9f), Friend("🦓", -430, Pose.Stand, 1)),
                At(Mood.Evening, [Friend("🐘", 480, Pose.Water, 1.6f), Friend("🐾🦁", -60, Pose.Cheer, .9f), Friend("🦓", -430, Pose.Cheer, 1), .. Shower(330, 260)])));
        // Has to come after WordByWord: nothing in this method sets m_btn before part is handed
        // over there. What Wooden returns can be dropped, since it paints the button itself.
        Wooden(part.m_btn!);
        return quiz;

        static Node Branch(bool sings) => AsOne([Bough(), Friend("🦉", -620, Pose.Sleep, .75f, -70), Friend("🦉", -330, Pose.Sleep, .75f, -70),
            .. new[] { 0, 260, 520 }.Select((x, i) => sings ? Pic("🦜", x, 90, 330).Floating().Bobs(0, 70, .1f + i * .2f) : Pic("🦜", x, -190, 330).Floating().StridesTo(x, 60)),
            .. sings ? new[] { 0, 260, 520 }.Select((x, i) => Pic("🎵", x + 90, 330, 170).Floating().Comes(.1f + i * .2f)) : []]);
    }
}
