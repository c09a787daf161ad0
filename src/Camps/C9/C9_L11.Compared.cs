/*
 * Builds two picture exercises about comparing things. V4 is a quiz in which a clue is answered by
 * tapping the right one of two pictures, and V9 has the child build a sentence such as "The roses
 * are more beautiful than the potatoes." from three choices. V9 runs on two tables matched by
 * position: one holds the questions with their words and pages, the other the Compared pairs that
 * are shown after each question's first page. Closeup frames most of V9's single views and Two
 * sets a pair of places next to each other, while the small static methods at the end draw groups
 * that several pages repeat. Apart from the figures that V4 hands to its Instead markers, nodes
 * are built where they are used, and Compared copies its own before it shows them a second time.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Two things are seen side by side, and one of them is more than the other.
public sealed partial class C9_L11
{
    /// <summary>
    /// Every page gives a clue, the answer, a view and a closing line, and the answer must be
    /// spelled exactly like the name of one Spot in that view, as "thin ice" is. In the four pages
    /// with an Instead, the Spot first lists its plain picture, then the Instead with the figure it
    /// replaces, then what is seen afterwards. The plain picture has to be listed again in that
    /// last group, moving or changed, as the stove and the pillow are.
    /// </summary>
    public Node V4()
    {
        // These four are made ahead of the pages because each is needed twice: once as a piece of
        // its view and once as the "of" of an Instead. Both must be the very same node, since a
        // second Friend call with equal numbers would make another figure, and the one on the page
        // would not be the one named. The cook and the walker have their later selves at the same
        // x, scale and height (700 and 640), so only the pose changes; the skater goes from 720 to
        // the hole at 260.
        Node brother = Friend("jun", 540, Pose.Laugh, 1.15f, -430), walker = Friend("fox", 640, Pose.Stand, 1.1f, -430), cook = Friend("fox", 700, Pose.Think, 1.05f, -430), skater = Friend("fox", 720, Pose.Wave, .95f, -330);
        var quiz = By(new C9_L11_V4(), () => AskOnPages(Place.Sea, "👩🏻‍⚕️",
            new("Which is more dangerous, a duck or this grey fish?", "shark", View(new(Place.Sea, Mood.Evening), 1.2f, 0, 20,
                Spot("duck", -430, -130, 420, 420, Pic("🦆", -430, -130, 430).Floating()),
                Spot("shark", 360, -60, 760, 560, AsOne(Pic("🦈", 360, -70, 760).Floating(), Near("swell", 360, -300, 900)),
                    Pic("🦈", 360, -70, 760).Floating().Moves(360, 60, .1f, .4f).Wobbles(5, .5f), Near("swell", 360, -300, 900), Pic("💦", -60, 230, 360).Floating().Comes(.3f))), "Three hundred teeth! Out of the water, please."),
            new("It's thin, and it cracks when you step on it.", "thin ice", View(new(Place.Snow), 1.3f, 0, 60,
                skater,
                Spot("snowman", -430, -120, 400, 560, Pic("⛄", -430, -120, 560)),
                Spot("thin ice", 260, -270, 640, 260, Ice(260),
                    new Instead { of = skater },
                    Ice(260), Oval(260, -290, 420, 130, "#2F6FA8"), Friend("fox", 260, Pose.Cheer, 1.1f, -330).InAHole().Feels(Feeling.Scared), Pic("💦", 560, 60, 300).Floating().Comes(.1f))), "Crack! Stay on the path, Fox."),
            new("It's more dangerous than a fridge.", "hot stove", View(new(Place.Kitchen, Mood.Night), 1.2f, 0, 60,
                cook,
                Spot("fridge", -430, -60, 360, 640, Pic("scenery/fridge", -430, -70, 680)),
                Spot("hot stove", 190, -70, 560, 640, Pic(Stove, 190, -70, 660),
                    new Instead { of = cook },
                    Pic(Stove, 190, -70, 660).Wobbles(3, .1f), Friend("fox", 700, Pose.Jump, 1.05f, -430).Feels(Feeling.Scared), Pic("💨", 620, 330, 230).Floating().Comes(.4f))).Bare(), "Ouch! Keep your fingers away."),
            new("You can throw it at your brother all evening.", "pillow", View(new(Place.Bedroom, Mood.Evening), 1.5f, 0, 60,
                brother,
                Spot("brick", -440, -240, 340, 260, Pic("🧱", -440, -250, 340)),
                Spot("pillow", 60, -200, 460, 360, Pic("pillow", 60, -200, 460),
                    new Instead { of = brother },
                    Friend("jun", 500, Pose.Fall, 1.1f, -430).Feels(Feeling.Laughs), Pic("pillow", 60, -200, 460).Floating().Moves(330, 230, .1f, .4f),
                    Pic("🪶", 560, 400, 170).Floating().Comes(.5f).Moves(460, 60, .6f, 2), Pic("🪶", 760, 430, 150).Floating().Comes(.6f).Moves(830, 130, .7f, 2))), "Pillow fight! Good luck."),
            new("She bites, but she has no teeth.", "duck", View(new(Place.Park, Mood.Evening), 1.3f, 0, 60,
                walker,
                Spot("dog", -430, -150, 460, 480, Pic("🐕", -430, -150, 520)),
                Spot("duck", 130, -190, 380, 400, Pic("🦆", 130, -190, 400),
                    new Instead { of = walker },
                    Friend("fox", 640, Pose.Jump, 1.1f, -430).Feels(Feeling.Laughs), Pic("duck jumps", 130, -190, 400).Moves(390, -230, .1f, .3f).Wobbles(9, .5f))), "It only tickles!")));
        // Each of them has an answer for who taps it by mistake.
        foreach (var (name, line) in new[]
        {
            ("duck", "She's only dangerous to bread."),
            ("snowman", "He doesn't crack. He melts!"),
            ("fridge", "Inside it's only cold."),
            ("brick", "No, no! Something soft, please."),
            ("dog", "Oh, he has forty-two teeth!"),
        })
            foreach (var card in quiz.Get<CardQuizPart>()!.cards.Where(card => card._identifier == name))
                (card._wrongdescription, card._wrongaudio) = (line, Spoken(line, "👩🏻‍⚕️"));
        // The lines above are attached by name alone, so "duck" reaches each card of that name, on
        // the first page, where she is wrong, and equally on the last, where she is the answer. A
        // name that fits no card is passed over silently, so renaming a Spot means renaming it in
        // that list too. The lines are spoken with the same figure that AskOnPages was given,
        // which keeps one voice through the quiz.
        return quiz;

        // A sheet of ice with two cracks, the second 40 to the right of the first. It is drawn at
        // 260 both before and after the break, so the sheet stays put while the hole appears. The
        // hole has to fit inside it: the sheet reaches 340 to either side of its middle, and the
        // hole, 420 wide, only 210.
        static Node Ice(float x) => AsOne(Oval(x, -280, 680, 230, "#DDF4FF", "#B9E2F7"),
            Stroke("M -200 0 L -60 40 L 30 -30 L 190 20", 12, "#5DA5D8").At(x, -280), Stroke("M -40 80 L 20 0 L -30 -80", 10, "#5DA5D8").At(x + 40, -280));
    }

    // Large, and left of the words.
    static Node Closeup(Place place, Mood hour, params IEnumerable<IPiece?> there)
    {
        // Fireworks need a lot of sky.
        var page = (place, hour) == (Place.Street, Mood.Night) ? View(new(place, hour), 1.3f, 100, -160, there) : View(new(place, hour), 1.5f, 200, 60, there);
        // The living room is made bare here because Compared builds its pages through this method
        // and has no call of its own for it. The wider framing above needs both the street and the
        // night: the race, in the same street at evening, gets 1.5 like the other places.
        return place == Place.LivingRoom ? page.Bare() : page;
    }

    /// <summary>What is compared, in its place.</summary>
    sealed record Compared(Place Place, Mood Hour, params Node[] There)
    {
        /// <summary>
        /// Hands over the nodes of There themselves, not copies, so they belong to this page from
        /// now on. Beside takes copies instead, and that is what lets V9 build both views from one
        /// Compared. It shows a single page if place and hour are both equal, as for the crocodile
        /// and the duck, and otherwise two photos, as for the jungle and the snow.
        /// </summary>
        public Node Alone() => Closeup(Place, Hour, There);

        /// <summary>Both are seen while the child says which is more.</summary>
        public Node Beside(Compared other) => (Place, Hour) == (other.Place, other.Hour)
            ? Closeup(Place, Hour, Smaller(-345), other.Smaller(290))
            : Two(Closeup(Place, Hour, Place switch { Place.UnderSea => Smaller(155, .56f), Place.Street => Smaller(110), _ => Smaller(125, .56f) }), Closeup(other.Place, other.Hour, other.Smaller(-160)));

        /// <summary>
        /// Shrinks the whole group but keeps its feet on the ground. Most figures stand at -430,
        /// which becomes -430 * size, and the shift of 430 * size - 424 brings that to -424
        /// whatever the size is. At .66 this is -283.8 - 140.2, at .56 it is -240.8 - 183.2.
        /// Sideways, x is added after shrinking, so a piece at -160 with x = -345 lands at about
        /// -451. The copying must stay, because Alone uses the same pieces.
        /// </summary>
        Node Smaller(float x, float size = .66f) => AsOne(There.Select(piece => piece.Copy())).Sized(size).At(x, 430 * size - 424);
    }

    /// <summary>
    /// The two tables below belong together row by row: near[i] goes with asked[i], so a question
    /// added, removed or moved needs the same done to its pair. With too few pairs the index runs
    /// out of range, and surplus pairs are never shown. Order matters in another way too: the first
    /// five rows are about one thing and take "is", the last five about several and take "are", and
    /// this is decided by i &lt; 5 and not by the words.
    /// </summary>
    public Node V9()
    {
        (string Question, string[] Who, int Right, string How, string NotSo, Node Page, Node Then)[] asked =
        [
            ("Which place is more colourful?", ["The snow", "The rainforest", "The snowman"], 1, "more colourful than the snow", "colder than the snow",
                Two(Page(Place.Jungle, Pic("🌺", 170, -270, 380), Pic("🦜", -100, 60, 540).Floating().Wobbles(9, .5f).Wobbles(9, 3), Pic("🦋", 170, 290, 340).Floating().Bobs(60, 60, .6f, .6f)),
                    Page(Place.Snow, Pic("⛄", -330, -110, 520), Friend(Penguin, -20, Pose.Stand, .95f))),
                Two(Page(Place.Jungle, new[] { "🦜", "🦋", "🌺", "🦜" }.Select((it, i) => Pic(it, -150 + i % 2 * 330, 210 - i / 2 * 340, 340).Floating().Comes(i * .12f).Wobbles(12, .8f))),
                    Page(Place.Snow, Pic("⛄", -330, -80, 620), Friend(Penguin, 160, Pose.Cheer, 1.3f), Pic("🌺", -330, 260, 260).Floating().Comes(.6f)))),
            ("Which animal is more dangerous?", ["The duck", "The camel", "The crocodile"], 2, "more dangerous than the duck", "smaller than the duck",
                Closeup(Place.River, Mood.Evening, Friend(Camel, 170, Pose.Stand, 1.3f, -220), Pic("🐊", -400, -100, 800).Bobs(40, 0, .8f, .25f).Bobs(40, 0, 3.5f, .25f).Bobs(40, 0, 6.5f, .25f),
                    Pic("🦆", 360, -310, 330).Floating().Bobs(30, 60, .9f, .3f).Bobs(30, 60, 3.6f, .3f).Bobs(30, 60, 6.6f, .3f)),
                Closeup(Place.River, Mood.Evening, Pic("🐊", -460, -90, 900).Moves(-300, -90, .1f, .6f), Friend(Camel, 520, Pose.Jump, 1.25f, -430), Pic("🦆", 150, -260, 340).Floating().Moves(330, 230, .1f, .4f).Wobbles(9, .7f))),
            ("What is more exciting?", ["The roller coaster", "The sofa", "The pond"], 0, "more exciting than the sofa", "softer than the sofa",
                Closeup(Place.Park, Mood.Day, Pic(Exciting, -370, 50, 1000), Pic("scenery/sofa", 270, -240, 620), Friend(Camel, 270, Pose.Sit, 1.15f, -270).Meant()),
                Closeup(Place.Park, Mood.Day, Ride(Friend(Camel, 0, Pose.Cheer, 1.05f, -110).Floating().Meant()), Pic("scenery/sofa", 560, -260, 560), Friend(Penguin, 720, Pose.Cheer, 1, -430))),
            ("What is more beautiful?", ["The bin", "The rose", "The fence"], 1, "more beautiful than the bin", "dirtier than the bin",
                Closeup(Place.Garden, Mood.Day, Pic("🌹", -400, 10, 960), Friend(Penguin, 220, Pose.Stand, 1.3f, -130).Floating(), Pic("🗑️", 220, -150, 620)),
                Closeup(Place.Garden, Mood.Day, Pic("🌹", -420, 10, 960), Friend(Camel, 110, Pose.Cheer, 1.6f, -430), Friend(Penguin, 640, Pose.Cheer, 1.3f, -160).Floating(), Pic("🗑️", 640, -180, 560))),
            ("And what is colder?", ["The soup", "The camel", "The iceberg"], 2, "colder than the soup", "hotter than the soup",
                Closeup(Place.Snow, Mood.Night, Pic("ice-mountain", -400, 60, 1020), Friend(Camel, 290, Pose.Stand, 1.5f, -350), Pic("soup", 40, -260, 440)),
                Closeup(Place.Snow, Mood.Night, Pic("ice-mountain", -400, 60, 1020), Friend(Dyed(Camel, "#8FD0F5"), -250, Pose.Sit, 1.5f, -430).Trembles(), Friend(Penguin, 670, Pose.Cheer, 1.15f, -430), Pic("soup", 240, -290, 430))),
            ("Look at these teeth! Which are more dangerous?", ["The lambs", "The sharks", "The clouds"], 1, "more dangerous than the lambs", "softer than the lambs",
                Two(Page(Place.UnderSea, Pic("🦈", 40, 260, 600).Floating().Bobs(0, 40, .3f, .8f), Pic("🦈", 120, -90, 500).Floating().Bobs(0, 40, .9f, .8f)), Page(Place.Meadow, Lambs(Pose.Stand))),
                Two(Page(Place.UnderSea, Pic("🦈", 40, 260, 600).Floating().Wobbles(6, .1f), Pic("🦈", 120, -90, 500).Floating().Wobbles(6, .6f)), Page(Place.Meadow, Lambs(Pose.Jump)))),
            ("Red, yellow and blue! Which are more colourful?", ["The parrots", "The crows", "The clouds"], 0, "more colourful than the crows", "darker than the crows",
                Closeup(Place.Island, Mood.Evening, Pic("🦜", -510, -70, 700), Pic("🦜", -170, -130, 600), Pic("🐦‍⬛", 130, -210, 430), Pic("🐦‍⬛", 390, -230, 400)),
                Closeup(Place.Island, Mood.Evening, Pic("🦜", -490, -20, 780).Wobbles(8, .1f), Pic("🦜", -70, -90, 660).Wobbles(8, .4f),
                    // Each crow gets a feather from them.
                    Feather(325, "#FF2D45", .5f), Feather(675, "#1F7BFF", .8f), Pic("🐦‍⬛", 350, -170, 500), Pic("🐦‍⬛", 700, -170, 500))),
            ("Bang! Ooh! What's more exciting?", ["The spoons", "The windows", "The fireworks"], 2, "more exciting than the spoons", "quieter than the spoons",
                Closeup(Place.Street, Mood.Night, Friend(Penguin, -330, Pose.Wave, 1.15f, -430), Friend(Camel, 210, Pose.Hold, 1.2f, -430, Spoons), Burst(-620, 250, "#FF6B8B", 0), Burst(-60, 330, "#6FE0FF", .5f)),
                Closeup(Place.Street, Mood.Night, Burst(-560, 240, "#FF6B8B", .1f, 560), Burst(-30, 310, "#FFD54A", .3f, 560), Burst(560, 210, "#6FE0FF", .5f, 460), Friend(Penguin, -330, Pose.Cheer, 1.1f, -430), Friend(Camel, 230, Pose.Cheer, 1.15f, -430))),
            ("It's Mei's birthday! Which are more beautiful?", ["The potatoes", "The roses", "The books"], 1, "more beautiful than the potatoes", "browner than the potatoes",
                Closeup(Place.LivingRoom, Mood.Evening, Friend("mei", -80, Pose.Think, 1.35f, -400), Roses().At(110, 0), Potatoes(240)).Bare(),
                Closeup(Place.LivingRoom, Mood.Evening, Friend("mei", -30, Pose.Nose, 1.45f, -430).Feels(Feeling.Happy), Roses().At(160, 0), Friend(Penguin, 700, Pose.Cheer, 1.2f, -400), Potatoes(370), Pic("💛", 230, 330, 230).Floating().Comes(.4f)).Bare()),
            ("The race is over, and some are still coming! Which are slower?", ["The horses", "The flags", "The snails"], 2, "slower than the horses", "faster than the horses",
                Closeup(Place.Street, Mood.Evening, Finish(-60), Rider(-470, Penguin), Friend("🐎", 170, Pose.Sit, .8f, -270), Friend("🐎", 390, Pose.Sit, .9f, -430), Friend("snail", -180, size: .85f, y: -430).FacingRight()),
                Closeup(Place.Street, Mood.Evening, Finish(-60), Rider(-470, Penguin).Moves(0, 0, 0, 3), Friend("snail", -180, size: .85f, y: -430).FacingRight(), Friend("🐎", 700, Pose.Laugh, .95f, -330), Friend("🐎", 360, Pose.Laugh, 1.1f, -430))),
        ];
        (Compared One, Compared Other)[] near =
        [
            (new Compared(Place.Jungle, Mood.Day, Pic("🌺", -560, -200, 460), Pic("🌺", 250, -250, 400), Pic("🦜", -160, -40, 840).Floating().Wobbles(9, .3f), Pic("🦋", 250, 200, 360).Floating().Bobs(40, 60, .3f, .6f)),
                new Compared(Place.Snow, Mood.Day, Pic("⛄", -340, -60, 820), Friend(Penguin, 180, Pose.Stand, 1.3f, -420))),
            (new Compared(Place.River, Mood.Evening, Pic("🐊", -160, -60, 1080).Bobs(60, 0, .3f, .25f).Bobs(60, 0, 1.2f, .25f)), new Compared(Place.River, Mood.Evening, Pic("🦆", -130, -220, 460).Wobbles(5, .3f))),
            (new Compared(Place.Park, Mood.Day, Pic("🎢", -60, 60, 1100), Friend("fox", -410, Pose.Cheer, 1.3f, -430).Feels(Feeling.Shouts)), new Compared(Place.Park, Mood.Day, Near("sofa", -240, -170, 980), Friend(Camel, -240, Pose.Sleep, 1.5f, -190).Floating().Meant())),
            (new Compared(Place.Garden, Mood.Day, Pic("🌹", -200, 0, 1080).Floating(), Pic("🐝", 180, 260, 260).Floating().Moves(0, 300, .2f, .8f)), new Compared(Place.Garden, Mood.Day, Friend(Penguin, -220, Pose.Stand, 1.4f, -60).Floating(), Pic("🗑️", -220, -130, 720), Pic("🪰", 130, 210, 200).Floating().Bobs(40, 60, .2f, .5f))),
            (new Compared(Place.Snow, Mood.Night, Pic("ice-mountain", -160, 60, 1150), Friend(Penguin, 240, Pose.Wave, 1, -430)), new Compared(Place.Snow, Mood.Night, Friend(Camel, 60, Pose.Stand, 1.8f, -380), Pic("soup", -330, -190, 640))),
            (new Compared(Place.UnderSea, Mood.Day, Pic("🦈", 40, 260, 640).Floating().Bobs(40, 0, .5f, .4f), Pic("🦈", -230, -90, 900).Floating().Bobs(60, 0, .2f, .4f)), new Compared(Place.Meadow, Mood.Day, Friend("🐑", -400, Pose.Jump, 1.5f, -430), Friend("🐑", 130, Pose.Stand, 1.3f, -430))),
            (new Compared(Place.Island, Mood.Evening, Pic("🦜", -330, -50, 740).Floating().Wobbles(9, .2f), Pic("🦜", 140, -110, 620).Floating().Wobbles(9, .5f)), new Compared(Place.Island, Mood.Evening, Pic("🐦‍⬛", -330, -110, 600), Pic("🐦‍⬛", 160, -150, 540))),
            (new Compared(Place.Street, Mood.Night, Burst(-470, 300, "#FF6B8B", .1f, 560), Burst(130, 340, "#FFD54A", .4f, 600), Friend(Penguin, -200, Pose.Cheer, 1.1f, -430)), new Compared(Place.Kitchen, Mood.Night, Friend(Camel, -220, Pose.Hold, 1.6f, -430, Spoons))),
            (new Compared(Place.LivingRoom, Mood.Evening, Roses().At(440, 0), Friend("mei", 240, Pose.Nose, 1.3f, -430)), new Compared(Place.LivingRoom, Mood.Evening, Friend(Camel, -420, Pose.Stand, 1.6f, -400).FacingRight(), Potatoes(60))),
            (new Compared(Place.Street, Mood.Evening, Friend("snail", 200, size: 1.2f, y: -330).FacingRight(), Friend(Penguin, -250, Pose.Cheer, 1.2f, -90).Floating().Meant(), Friend("snail", -300, size: 2, y: -430).FacingRight()), new Compared(Place.Street, Mood.Evening, Friend("🐎", 420, Pose.Sleep, .95f, -390).Meant(), Friend("🐎", -270, Pose.Sleep, 1.1f, -430).Meant(), Pic("💤", -260, 200, 260).Floating())),
        ];
        // One centre for the sentence and for its pictures, so moving one moves both. In the data
        // below, the answer holds an index into each of the three word lists. The right ending
        // comes first in even rows and second in odd ones, and i % 2 gives its index in both
        // cases. For the sharks, i = 5: the endings are "softer than the lambs" and then "more
        // dangerous than the lambs", the answer is [1, 1, 1], and the audio says "The sharks are
        // more dangerous than the lambs."
        const float x = 30, y = -2;
        var part = new C9_L11_V9
        {
            m_btn = Sentences.WordModel(48, 70, -16).With(new NotHigher(), new Surface { Material = Material.Wood }),
            s_parent = Group("sentence", x, y, 1920, 1300),
            data =
            [
                .. asked.Select((a, i) => new C9_L11_V9_Data
                {
                    // One comes near with its word, and then what it is compared with.
                    s_obj = Sentences.OnStage(new Node("turns") { With = { new TurnsWithWords(), a.Page, Later(near[i].One.Alone()), Later(near[i].One.Beside(near[i].Other)) } }.Fill(), a.Then, x, y),
                    question = a.Question,
                    sound = Spoken(a.Question),
                    text = a.Who,
                    text1 = ["is", "are"],
                    text2 = i % 2 == 0 ? [a.How, a.NotSo] : [a.NotSo, a.How],
                    answer = [a.Right, i < 5 ? 0 : 1, i % 2],
                    audio = Spoken($"{a.Who[a.Right]} {(i < 5 ? "is" : "are")} {a.How}."),
                }),
            ],
        };
        var scene = WithCounter(
            On(Place.Garden, Scene(part, part.s_parent, Pages.Models([part.m_btn, .. part.data.Select(d => d.s_obj)]))),
            part, Grows.Rocket);
        // The rocket is small and has the left edge for itself.
        var rocket = scene["growing"];
        (rocket.Position, rocket.Zoom) = (new(-875, -420), rocket.Scale.X * .66f);
        // The rocket is looked up in what WithCounter returned, so that call has to come first.
        // Both values on the right are worked out before either is assigned, so the zoom is .66 of
        // the scale the rocket arrived with.
        return scene;
    }

    // One large bunch in a vase.
    static Node Roses() => AsOne(
        AsOne(new[] { (-740, 100, 24f), (-420, 100, -24), (-660, 170, 10), (-500, 170, -10), (-580, 200, 0) }.Select(at => Pic("🌹", at.Item1, at.Item2, 520).Floating().Turned(at.Item3))),
        Box(-580, -270, 270, 300, 70, "#8FD0F5", "#4C97D6"), Box(-580, -130, 310, 50, 24, "#BFE6FF", "#7CC4F2"));

    /// <summary>
    /// A pile of ten in rows of four, three, two and one, with x as its middle. Neighbours are 140
    /// apart and each row is shifted by half of that, 70, so a potato rests between two below it.
    /// At 230 wide they overlap and leave no gaps. Potatoes(60) has its bottom row from -150 to 270
    /// and its top one at (60, 5).
    /// </summary>
    static Node Potatoes(float x) => AsOne(new[] { (-210, 0), (-70, 0), (70, 0), (210, 0), (-140, 110), (0, 110), (140, 110), (-70, 215), (70, 215), (0, 315) }.Select(at => Pic("🥔", x + at.Item1, -310 + at.Item2, 230).Floating()));

    /// <summary>Two places side by side. The second one has room for words at its right edge.</summary>
    static Node Two(Node one, Node other) => new Node("page") { With = { Photo(one, -575, 0, 770, 1100), Photo(other, 385, 0, 1150, 1100), Box(-190, 0, 18, 1120, 0, "#FFFFFF") } }.Fill();

    // A line on the street, and a flag beside it.
    static Node Finish(float x) => AsOne(Cut("M -30 -150 L 30 -150 L 60 250 L -60 250 Z", 4, "#FFFFFF", "#E9EEF7").At(x, -290), Box(x, 40, 22, 620, 10, "#A9704A", "#7F4E30"), Pic("🏁", x + 90, 270, 220).Floating(), Pic("🏁", x + 90, 80, 220).Floating());

    // Somebody on a snail.
    static Node Rider(float x, string who) => AsOne(Friend(who, x + 50, Pose.Sit, 1.15f, -110).Floating().Meant(), Friend("snail", x, size: 1.9f, y: -430).FacingRight());

    /// <summary>
    /// Only the pose differs between the question and what follows it, so the lambs jump from where
    /// they stood. Both are kept left of the middle because the second photo in Two needs its right
    /// edge for words.
    /// </summary>
    static Node Lambs(Pose pose) => AsOne(Friend("🐑", -330, pose, .85f), Friend("🐑", -30, pose, .7f));

    /// <summary>
    /// The height is fixed to suit crows at -170 with a size of 500, and x is 25 less than the
    /// crow's: 325 for the one at 350, 675 for the one at 700. Move a crow and its feather must be
    /// moved as well.
    /// </summary>
    static Node Feather(float x, Color colour, float at) => Pic(Dyed("🪶", colour), x, 92, 270).Floating().Comes(at);

    /// <summary>
    /// A coloured firework with a pale one inside it, at the same point, .6 as large and .15 later.
    /// With the usual size of 480 the inner one is 288, and a burst at .5 has its inner one at .65.
    /// </summary>
    static Node Burst(float x, float y, Color colour, float at, float size = 480) => AsOne(Firework(x, y, size, colour, at), Firework(x, y, size * .6f, "#FFF3B8", at + .15f));
}
