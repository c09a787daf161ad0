/*
 * Builds three activities as trees of nodes: V3 asks six questions with three animals to choose
 * from, V4 hangs seven photos with a second picture to each, and V5 leads from seven shadows to a
 * quiz about five of them. V3 and V5 let a helper make the scene and then change it in place,
 * finding parts by type and children by name or index, so the order of those steps counts. Choices
 * and questions are tied together by plain strings: a name given to Star or Animal has to be the
 * one the question asks for.
 */
namespace Kestova.Camps;

// Whoever is asked for can be seen: each question has a place and an hour of its own.
public sealed partial class C9_L02
{
    // So far up is the middle of a picture whose feet stand on the ground.
    static float Standing(float size) => size * .45f - 400;

    // Owl looks for her stars, and has to live with those whom she finds.
    public Node V3()
    {
        // Keyed by the name that Star gets, with the speaker first, then the line for a right
        // choice, then the one for a wrong choice. The loop below reads it with the plain indexer,
        // which throws on a missing key, so a new animal among the stars needs an entry here, too.
        var replies = new Dictionary<string, (string Voice, string Right, string Wrong)>
        {
            ["peacock"] = (Peacock, "Yes, and now you may clap.", "Not me! I have blue feathers."),
            ["chameleon"] = ("chameleon", "Oh no! How did you find me?", "You can see me? Then it's not my turn."),
            ["tiger"] = ("🐅", "Roar! Nice to meet you.", "Not me! I have orange fur."),
            ["fish"] = ("🐟", "Blub! I have silver scales and a grey tail.", "I can't come. I have no legs!"),
            ["frog"] = ("🐸", "Ribbit! Thank you.", "Not me, but I like your finger."),
            ["ladybird"] = ("🐞", "You have good eyes!", "Not me! I have red wings."),
        };
        // On each of the six pages exactly one of the three stars bears the name given as the
        // answer. The last question leans on earlier pages: the chameleon is undyed on the first
        // page, #FFC93C on the fifth and #FF8FBC on the sixth, so "first green, then yellow" stops
        // being true if these pages change places or colours.
        var quiz = By(new C9_L02_V3(), () => AskOnPages(Place.Theatre, "owl",
            // She is hot, and somebody has a fan.
            new QuestionPage("Who opens his tail like a fan?", "peacock", View(Place.Beach, 1.3f, 0, 60,
                Pic("☀️", -250, 330, 330), Owl(Pose.Shoulders, Feeling.Tired), Star("tiger", "🐅", -210, 480), Star("peacock", Peacock, 290, 540), Star("chameleon", OffHisTwig(TheChameleon), 770, 480)))
                .Then(View(Place.Beach, Mood.Evening, 1.4f,
                    Pic(Peacock, 360, -70, 900).Wobbles(9, .1f).Wobbles(9, .8f).Wobbles(9, 1.5f), Pic("💨", -190, 120, 300).Comes(.3f),
                    Friend("owl", -560, Pose.Drink, 1.4f, -430).Feels(Feeling.Content))),
            new QuestionPage("I need a mirror! Whose scales shine like silver?", "fish", View(Place.River, Mood.Night, 1.4f,
                Pic("🌕", 520, 360, 230), Owl(Pose.Head, Feeling.Worried), Star("frog", "🐸", -210, 430),
                Star("fish", LooksOut, 230, 480), Near("reeds", 900, -300, 700), Star("ladybird", "🐞", 690, 480)))
                .Then(View(Place.River, Mood.Night, 1.9f,
                    Pic(SilverFish, -260, 60, 1050).Floating().Mirrored().Bobs(0, 40, .2f), Near("swell", -260, -400, 1300),
                    Friend("owl", 600, Pose.Comb, 1.5f, -460))),
            new QuestionPage("Brr! Whose fur has orange and black stripes?", "tiger", View(Place.Jungle, Mood.Night, 1.5f,
                Owl(Pose.Shoulders, Feeling.Worried, 750).Trembles(), Star("ladybird", "🐞", -680, 480), Star("tiger", "🐅", -210, 500), Star("peacock", Peacock, 270, 520), Near("ferns", -930, -510, 560)))
                .Then(View(Place.Jungle, Mood.Night, 1.8f,
                    Pic("tiger laughs", 330, -20, 1150).Wobbles(3, .1f), Pic("💨", -130, 130, 360).Comes(.2f),
                    Friend("owl", -440, Pose.Fly, 1.3f, -480).Feels(Feeling.Scared).Moves(-470, -440, .1f, .5f))),
            // She wants a bath, and somebody likes water more than she does.
            new QuestionPage("Whose skin is green and wet?", "frog", View(Place.Garden, 1.4f, -200, 60,
                Owl(Pose.Think, Feeling.Tired), Star("frog", "🐸", -150, 450), Star("ladybird", "🐞", 290, 440), Star("tiger", "🐅", 690, 460)))
                .Then(View(Place.Bathroom, Mood.Evening, 1.5f, 0, 60,
                    Friend("owl", 620, Pose.Hold, 1.4f, -440, "🧽").Feels(Feeling.Surprised),
                    Bath(-250, -170, 1100, Pic("🐸", -250, 500, 560).Moves(-250, 90, .1f, .4f)), Pic("💦", -620, 130, 260).Mirrored().Comes(.5f), Pic("💦", 110, 130, 260).Comes(.5f)).Bare()),
            new QuestionPage("No bus! Whose wings are red with black spots?", "ladybird", View(Place.Hills, 1.3f, 0, 60,
                Owl(Pose.Wave, Feeling.Tired, 700), Pic("🧳", 480, -350, 210), Star("peacock", Peacock, -640, 540), Star("chameleon", OffHisTwig(TheChameleon, "#FFC93C"), -190, 480), Star("ladybird", "🐞", 220, 460)))
                .Then(View(Place.Hills, Mood.Evening, 1.3f, 0, -160,
                    AsOne(Pic("🐞", 60, 150, 700), Friend("owl", 60, Pose.Cheer, 1, -560).Feels(Feeling.Scared).Meant()).Moves(0, 50, .1f, 1.4f))),
            new QuestionPage("First he was green, then yellow. Where is he now?", "chameleon", View(Place.Park, Mood.Day, 1.4f,
                Pic("scenery/cherry", 600, 60, 1250),
                Owl(Pose.Think, Feeling.Surprised), Star("frog", "🐸", -160, 470), Star("chameleon", OffHisTwig(TheChameleon, "#FF8FBC"), 270, 480), Star("tiger", "🐅", 680, 480)))
                .Then(View(Place.Theatre, Mood.Evening, 1.5f,
                    Pic(StageLight, 240, 100, 1300), Pic(AllColours, 260, 40, 1250).Floating().Wobbles(4, .2f).Wobbles(4, 1),
                    Friend("owl", -620, Pose.Eyes, 1.3f, -430)))));
        var part = quiz.Get<C9_L02_V3>()!;
        // The replies are put in after the quiz is built, because they belong to the animal and
        // not to the page. The tiger, for example, stands on four pages and says the same on each:
        // "Roar!" where he is right and the line about orange fur on the other three.
        foreach (var card in part.cards)
        {
            var (voice, right, wrong) = replies[card._identifier!];
            (card._rightdescription, card._rightaudio, card._wrongdescription, card._wrongaudio) = (right, Spoken(right, voice), wrong, Spoken(wrong, voice));
        }
        // The sign's visibility follows the text of its own label, through OnlyWithText. Label and
        // OnlyWithText must sit on the same node for that, and the next line hands this very label
        // to the part, so whatever the part writes there also brings the sign out.
        var name = Panel("word", 560, 400, 470, 130, Color.White, new Label("", 84) { Weight = 800, Touchable = false }, new OnlyWithText());
        part.answerText = name.Get<Label>();
        return quiz.With(name);

        // She stands at the left unless told otherwise. On the tiger's and the ladybird's pages a
        // star has that place (x -680 and -640), so there she is sent to 750 and 700.
        static Node Owl(Pose pose, Feeling feeling, float x = -660) => Friend("owl", x, pose, 1.35f, -460).Feels(feeling);

        // Comes as a shadow, and then in its colours.
        static Node Star(string name, Sprite look, float x, float size, float? y = null)
        {
            // A star has three looks, told apart by child name: "waits" is renamed "normal",
            // "highlight" is a glow at its feet, and "init" is its shadow. The glow goes in at
            // index 0, before the picture, so it lies behind. With size 480 the star's middle is
            // at 480 * .45 - 400 = -184 and the glow lies 201.6 below that, at about -386, just
            // above the ground line of -400.
            var star = Other(name, look, x, y ?? Standing(size), size);
            Named("normal", star["waits"]);
            star.Add(Later("highlight", AsOne(Oval(0, -size * .42f, size, 60, "#FFE27A99"))), 0);
            return star.With(Later("init", AsOne(ShadowOf(look, size))));
        }
    }

    // What others wear, the chameleon wears, too: on each photo one sees what he made of it.
    public Node V4()
    {
        // One flag chooses both pose and crown, so they can't disagree. Both pictures use the same
        // x, scale and height: the king stays where he was, and only the crown gives way to the
        // golden chameleon at 400, above him.
        static Node King(float x, bool isCrowned) => Friend("dad", x, isCrowned ? Pose.Ears : Pose.Stand, 1.1f, -450, wears: isCrowned ? "king's crown" : null);
        // Nothing in a photo names its word, so only the order ties them: the fourth word is "fish
        // scales", and the fourth photo shows the silver fish. Whoever moves or adds a word has to
        // do the same with its photo. In each, the first view shows the word and the second what
        // the chameleon makes of it.
        return PhotoWall("owl", Place.Museum,
        [
            Taught("peacock", "The peacock is opening his long tail.", "Whose tail is bigger than he is?"),
            Taught("chameleon", "The chameleon can look up and down at the same time.", "Whose eyes can look two ways at once?"),
            Taught("fur", "Bear's fur keeps him warm in winter.", "What does Bear wear, even in bed?"),
            Taught("fish scales", "Fish scales lie like tiles on a roof.", "What covers a fish from head to tail?"),
            Taught("golden", "The king's crown is golden.", "What colour shines like the sun?"),
            Taught("silver", "This spoon is silver.", "What colour shines like the moon?"),
            Taught("pattern", "Dots and stripes make a pattern.", "What do the dots and stripes on this blanket make?"),
        ],
            new(View(Place.Castle, Mood.Evening, 1.4f, Pic("peacock laughs", 60, -40, 640).Grows(1.6f, .2f, .9f)), "<by=chameleon>Look! I have one, too!",
                View(Place.Castle, Mood.Evening, 1.4f, Group("tail", 300, -190, 0, 0, Enumerable.Range(0, 10).Select(i => Feather(i, 560))), Chameleon(230, -130, 700), Pic(Peacock, -520, -120, 600))),
            new(View(Place.Jungle, Mood.Day, 1.5f, LooksTwoWays(60, -10, 980), Pic("🦋", -900, 500, 260).Moves(-480, 330, .3f, .8f), Pic("🐞", -900, -330, 220).Moves(-480, -250, .3f, 1)), "<by=chameleon>Now I'm dizzy!",
                View(Place.Jungle, Mood.Evening, 1.8f, Chameleon(60, -10, 1100, does: "gasps").Wobbles(14, .2f).Wobbles(14, .9f), Pic("💫", -230, 300, 300))),
            new(View(Place.Snow, Mood.Snow, 1.5f, Friend("🐾🐻", 130, Pose.Cheer, 1.7f, -430), Friend("fox", -560, Pose.Shoulders, 1.2f, -430).Feels(Feeling.Worried).Trembles()), "<by=chameleon>His fur keeps me warm, too!",
                View(Place.Bedroom, Mood.Night, 1.6f, Friend("🐾🐻", 60, Pose.Sleep, 1.6f, -330), Chameleon(160, 130, 560, "#A9745A"), Pic("💤", 560, 330, 200))),
            new(View(Place.River, Mood.Evening, 1.5f, Pic("scenery/cottage", 490, -90, 560), Pic(SilverFish, -120, -40, 740).Floating().Bobs(0, 60, .3f), Near("swell", -120, -400, 900)), "<by=chameleon>They're slippery! Help!",
                View(Place.River, Mood.Evening, 1.6f, Pic(SilverFish, 130, -60, 1100), Near("swell", 130, -440, 1300), Chameleon(130, 330, 560, "#B9C6DA", "gasps").Moves(-600, 0, .3f, 1).Turns(-50, .3f, 1))),
            new(View(Place.Castle, 1.7f, -200, 60, King(60, isCrowned: true)), "<by=chameleon>I'm a golden crown!",
                View(Place.Castle, 1.7f, -200, 60, King(60, isCrowned: false).Feels(Feeling.Surprised).Looks(0, -8), Chameleon(80, 400, 440, "#FFC21F").Shining(), Pic("✨", 400, 330, 200))),
            new(View(Place.Kitchen, Mood.Night, 1.6f, Friend("mouse", -330, Pose.Hold, 1.7f, -470).Feels(Feeling.Hungry), Pic("🥄", 330, 0, 800).Floating().Shining().Turned(-10), Pic(Glint, 470, 330, 190).Shining()), "<by=chameleon>Stop! I'm not a spoon!",
                View(Place.Kitchen, Mood.Night, 1.6f, Friend("mouse", -460, Pose.Cheer, 1.7f, -470).Feels(Feeling.Surprised), Chameleon(330, -30, 800, "#B9C6DA", "gasps").Shining().Turned(-20))),
            new(View(Place.LivingRoom, Mood.Evening, 1.5f, Friend("grandma", -470, Pose.Hold, 1.4f, -430, "🧶"), Pic(Pattern, 330, 0, 800)), "<by=chameleon>You can't see me!",
                View(Place.LivingRoom, Mood.Evening, 1.5f, Pic(Pattern, 230, 0, 900), Hiding(230, 0, 700), Friend("grandma", -520, Pose.Think, 1.4f, -430))));
    }

    // One of his eyes looks up, and the other one down.
    static Node LooksTwoWays(float x, float y, float size) => AsOne(
        Pic(OffHisTwig(TheChameleon), x, y, size),
        Eyeball(x - size * .377f, y - size * .039f, size * .085f, size * .15f, 1),
        Eyeball(x - size * .212f, y - size * .061f, size * .115f, size * .16f, -1));

    /// <summary>
    /// The sign of up sends the pupil up (1) or down (-1). It never leaves the white: half its
    /// height is .25 of the eye and it travels .22, together .47, while the eye reaches to .5. At
    /// size 980 the first eye is 147 high, and the pupil's edge gets to about 69 of 73.5.
    /// </summary>
    static Node Eyeball(float x, float y, float width, float height, int up) =>
        Group("eye", x, y, 0, 0, Oval(0, 0, width, height, "#FFFDF0"), Oval(0, 0, width * .55f, height * .5f, Color.Ink).Moves(0, up * height * .22f, .6f, .3f));

    public Node V5()
    {
        (Word Animal, Node Told, Node Asked, Node Then)[] pages =
        [
            (new("butterfly", "🦋", "The butterfly has a pattern on its wings.", "Whose wings have red and yellow spots?"),
                View(Place.Garden, 2, -200, 120, Friend("rabbit", 430, Pose.Stand, 2.1f, -860).Feels(Feeling.Surprised),
                    Pic("🦋", -700, 330, 860).Moves(-230, 60, .2f, 1.4f).Wobbles(10, 1.8f)),
                View(Place.Garden, Mood.Evening, 1.4f, Near("sunflowers", -60, -230, 1000),
                    Animal("bee", -640, 60, 520), Animal("butterfly", -40, 150, 560), Animal("crab", 610, -190, 540)),
                // Now she can fly.
                View(Place.Meadow, Mood.Day, 1.5f, AsOne(Friend("rabbit", 0, Pose.Cheer, .72f, 0).Feels(Feeling.Happy).Meant(), Pic("🦋", 0, -60, 760)).Moves(0, 20, .1f, .8f))),
            (new("swan", "🦢", "This swan was once a grey baby.", "Who has a long white neck?"),
                View(Place.River, Mood.Evening, 1.5f, Pic(Dyed("🐥", "#9AA3AF"), -230, -190, 420).Leaves(1.5f),
                    Pic("🦢", -230, -40, 860).Comes(1.5f), Friend("rabbit", 530, Pose.Point, 1.4f, -430).Feels(Feeling.Surprised, 1.5f)),
                OnTheGrass("parrot", "bee", "swan"),
                View(Place.Snow, Mood.Snow, 1.5f, Pic("🦢", 260, -10, 960).Floating(), Pic("🧣", 100, 700, 330).Moves(100, 50, .1f, .5f), Friend("rabbit", -540, Pose.Laugh, 1.25f, -430))),
            (new("parrot", "🦜", "The parrot wears all his colours at once.", "Who is wearing red, yellow and blue?"),
                View(Place.Jungle, Mood.Day, 1.5f, Pic("🦜", 480, -20, 860).Wobbles(5, .6f), Friend("fox", -460, Pose.Paint, 1.3f, -430).FacingRight().Feels(Feeling.Surprised, 1)),
                OnTheGrass("swan", "parrot", "crab"),
                // Fox wants to be one, too.
                View(Place.Jungle, Mood.Evening, 1.7f, Pic("parrot laughs", 380, 20, 900).Floating().Wobbles(6, .1f),
                    Friend("fox", -420, Pose.Fly, 1.3f, -540).Dressed("#E8453C", "#3D7FE8", shoes: "#FFC93C").Feels(Feeling.Proud))),
            (new("crab", "🦀", "The crab has a hard red coat.", "Who has two big claws?"),
                View(Place.Beach, Mood.Day, 1.5f, Pic("🦀", 260, -130, 700).Bobs(0, -20, 1, .1f),
                    Pic("🥥", 260, 700, 260).Moves(260, 190, .2f, .8f).Moves(640, 360, 1, .4f).Moves(820, -280, 1.4f, .5f), Friend("bear", -540, Pose.Shrug, 1.3f, -430)),
                OnTheGrass("crab", "butterfly", "swan"),
                View(Place.Beach, Mood.Evening, 1.7f, Pic("🦀", 300, -90, 860).Wobbles(4, .1f),
                    Pic("🍦", 10, 175, 330).Wobbles(4, .1f), Friend("rabbit", -560, Pose.Beg, 1.25f, -430).Feels(Feeling.Surprised))),
            (new("bee", "🐝", "The bee's yellow coat is made of fur.", "Who has black and yellow stripes?"),
                View(Place.Meadow, Mood.Day, 1.6f, Near("tulips", 560, -330, 800), Pic("🐝", 700, 260, 700).Moves(260, 20, .2f, 1.2f),
                    Friend("mouse", -480, Pose.Point, 1.6f, -430).Does(Pose.Cheer, 1.8f)),
                View(Place.Meadow, Mood.Day, 1.6f, Pic("scenery/oak", 700, 60, 1300), Near("tulips", -620, -330, 760),
                    Animal("bee", -600, 60, 560), Animal("parrot", 60, -180, 500), Animal("butterfly", 600, 130, 520)),
                View(Place.Forest, Mood.Evening, 1.5f, Pic("🐝", 360, 60, 860).Bobs(0, 50, .1f), Friend("bear", -420, Pose.Eat, 1.4f, -430, "🍯"))),
        ];
        // The five animals and two more, frog and tiger, make seven shadows, and the layout below
        // is made for just that number. Of what comes back, child 0 is kept and rebuilt, and child
        // 1 is replaced by a quiz of our own.
        var scene = ShadowsAndQuestions([.. pages.Select(page => page.Animal)], "🐸", "🐅");
        scene[0].WithoutCards(Wall());
        var opening = scene[0]["fScreen"];
        // Going in at index 0 puts the wall behind the rest and pushes the former first child to
        // index 1. The step below that takes opening[1] counts on this, so it can't be moved above
        // this line. Wall() builds new nodes at each call, so this wall is not the one given to
        // WithoutCards.
        opening.Add(Wall(), 0);
        (opening["shadows"].Position, opening["shadows"].Scale) = (new(190, 110), new(1.35f));
        // The second one is the guest, who comes later.
        opening[1].Index = 2;
        var shadows = scene[0].Get<GladSegmentPart>()!;
        shadows.isGlad = true;
        var exercise = scene[0]["excercise"];
        Node wall = exercise["shadows"], besides = exercise["besides"], homes = exercise["homes"];
        // The Row goes before the shadows are placed by hand, so that no automatic row competes
        // with the positions set below.
        wall.Remove(wall.Get<Row>()!);
        // Both groups get the same origin, as their children are laid out below as one list. There
        // i * 3 % 7 gives the slots 0, 3, 6, 2, 5, 1, 4: even slots lie above, odd ones below, 225
        // apart. The second shadow, i = 1, gets slot 3 and so x 0, y -130. An eighth would land on
        // slot 0 again.
        wall.Position = besides.Position = new(0, 130);
        // Four above, and three between them.
        foreach (var (i, shadow) in wall.Children.Concat(besides.Children).Index()) shadow.Position = new((i * 3 % 7 - 3) * 225, i * 3 % 7 % 2 == 0 ? 130 : -130);
        (homes.Position, homes.Scale) = (new(0, -262), new(.75f));

        // They are asked for in another order, each of them at home.
        var asked = pages.Index().OrderBy(page => page.Index * 2 % pages.Length).Select(page => page.Item).ToArray();
        // The praise follows the order of asking, not of telling. The keys index * 2 % 5 are 0, 2,
        // 4, 1, 3, which makes it butterfly, crab, swan, bee, parrot. Both this list and the
        // question pages come from asked, so praise and question keep the same index.
        var quiz = new C9_L02_V5 { isRepeat = true, rightStringList = [.. asked.Select(page => $"Yes! {page.Animal.Sentence}")] };
        quiz.rightAudioList = Spoken(quiz.rightStringList);
        // The questions that came with the scene make room for the new quiz. That one needs two
        // ties: m_nextObject, so that the shadows lead on to it, and With in the return line, so
        // that it belongs to the scene.
        scene[1].Destroy();
        shadows.m_nextObject = Later(AskOnPages(quiz, Place.Garden,
            [.. pages.Select(page => (("", page.Animal.Sentence), page.Told))],
            [.. asked.Select(page => new QuestionPage(page.Animal.Question, page.Animal.Text, page.Asked) { Wrong = "Not quite. Look again." }.Then(page.Then))]));
        return scene.With(shadows.m_nextObject).In(Mood.Evening);

        // The sun is low behind a great sail, so everybody has a shadow on it.
        static Node Wall() => AsOne(
            Landscape(new(Place.Beach, Mood.Evening), 1.2f, 0, 90),
            Cut("M -1010 -700 H 1010 L 930 130 Q 0 210 -930 130 Z", 16, "#FFF9EA", "#FFD9AE").Shining(),
            AsOne(SideBySide(4, 480).Select(x => Box(x, 210, 240, 700, 6, "#FFB38A80"))),
            Plank(0, -165, 1900, 40),
            Near("palm leaves", 900, 470, 760));

        // Made for three animals, at x -600, 0 and 600; a fourth would stand at 1200. At size 540
        // their middle is at 540 * .45 - 400 = -157.
        static Node OnTheGrass(params string[] who) => View(Place.Garden, Mood.Evening, 1.4f, who.Select((animal, i) => Animal(animal, i * 600 - 600, Standing(540), 540)));

        // Any name not listed gets the bee's picture but keeps its own name as a choice. A new or
        // misspelt animal therefore shows up as a bee that doesn't match its question.
        static Node Animal(string who, float x, float y, float size) =>
            Other(who, who switch { "butterfly" => "🦋", "swan" => "🦢", "parrot" => "🦜", "crab" => "🦀", _ => "🐝" }, x, y, size);
    }
}
