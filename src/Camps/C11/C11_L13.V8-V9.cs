/*
 * Builds the bus conversation about Bear's sneeze and the ten-page quiz that closes the diary.
 * Both methods return one finished Node and keep no state. They lean on the class's other half for
 * Traveller, Deed and the sprite names, which Paint registers when the module loads, so a scene
 * needs no more than the name. Water serves V2, and Flees serves V2 and V9. In V9 the waiting
 * figures are made before the pages, because a page refers to the same figure twice.
 */
namespace Kestova.Camps;

// Wherever hands are washed a germ packs its suitcase.
public sealed partial class C11_L13
{
    /// <summary>
    /// Turns the two ends of a stream into the centre and height that Flat takes, so top must be
    /// the larger number: from -90 to -420 gives centre -255 and height 330. Under a tap, x lies
    /// about .35 of the tap's size to the right of its centre, as 362 does for a tap of 580 at 160.
    /// Move both together.
    /// </summary>
    static Node Water(float x, float top, float bottom, float width = 70) => Flat("water", x, (top + bottom) / 2, width, top - bottom, "#6CC5F6D0", width / 2);

    /// <summary>
    /// A short hop first, from .1 to .3, then a pause until .5 and a long way out to x 1300,
    /// wherever the germ started. The turn shares the start and length of that second move, .5 and
    /// 1.6, so change them together or it spins while standing still.
    /// </summary>
    static Node Flees(float x, float y, float size = 300) => Traveller(x, y, size).Moves(x + 60, y + 60, .1f, .2f).Moves(1300, y + 260, .5f, 1.6f).Turns(-300, .5f, 1.6f);

    /// <summary>
    /// The first view stands alone as the opening; after it each picture comes with its speaker and
    /// line. In the last picture Bear is drawn without a hat, and the hat is a picture of its own
    /// above him, since it has to fly off to -760 while he stays. Giving him the worn hat there
    /// would show two.
    /// </summary>
    public Node V8()
    {
        // Keeps the hat and the tired look the same from picture to picture. Where Bear laughs or
        // is surprised he is built directly with Friend, because this helper fixes the feeling.
        static Node Bear(float x, Pose does, float size = 1.3f) => Friend("bear", x, does, size, Feet, wears: "🎩").Feels(Feeling.Tired);
        return TalkInPictures(
            View(Place.Bus, Mood.Day, 1.3f, Friend("bear", -480, Pose.Laugh, 1.25f, Feet), Friend("mouse", 60, Pose.Nose, 1.1f, Feet, Tissue), Friend("zarir", 560, Pose.Bow, 1.2f, Feet)),
            ("bear", "Ah … ah …", View(Place.Bus, Mood.Day, 1.5f, Bear(-60, Pose.Nose, 1.25f), Friend("grandma", 660, Pose.Stand, 1.05f, Feet))),
            ("mouse worried", "Oh no! Have you got a tissue?", View(Place.Bus, Mood.Day, 1.3f, Bear(-380, Pose.Mouth), Friend("mouse", 230, Pose.Ask, 1.3f, Feet), Friend("grandma", 720, Pose.Mouth, 1.05f, Feet).Feels(Feeling.Worried))),
            ("bear", "Ah … ah … ah …", View(Place.Bus, Mood.Day, 1.2f, Bear(-480, Pose.Nose), Friend("mouse", -20, Pose.Shelter, 1.05f, Feet).Feels(Feeling.Scared), Friend("zarir", 420, Pose.Shelter, 1.05f, Feet).Feels(Feeling.Scared), Friend("grandma", 800, Pose.Eyes, 1, Feet))),
            ("mouse", "If you sneeze, use a tissue! Who's got one?", View(Place.Bus, Mood.Day, 1.8f, Friend("mouse", -60, Pose.Shout, 1.9f, Feet), Bear(-700, Pose.Nose, 1.05f))),
            ("zarir proud", "Here! And here, and here …", View(Place.Bus, Mood.Day, 1.4f, Friend("zarir", 460, Pose.Pull, 1.35f, Feet).AtIt(), Pic(String, -140, 130, 900).Moves(-140, 180, .2f, 1), Bear(-720, Pose.Stand, 1.05f))),
            ("bear surprised", "Ah … It's gone.", View(Place.Bus, Mood.Day, 1.7f, Friend("bear", -60, Pose.Shrug, 1.25f, Feet, wears: "🎩").Feels(Feeling.Surprised), Friend("zarir", 620, Pose.Head, 1.1f, Feet))),
            ("mouse", "Good! … Ah … achoo!",
                View(Place.Bus, Mood.Day, 1.3f, Friend("mouse", 330, Pose.Sneeze, 1.5f, Feet), Friend("bear", -420, Pose.Head, 1.25f, Feet).Feels(Feeling.Surprised),
                    Pic("🎩", -420, 280, 280).Moves(-760, 420, .3f, 1).Turns(-300, .3f, 1), Pic("💨", -60, 60, 330).Comes(.3f))));
    }

    // The last pages of the diary: on each of them somebody cleans up.
    public Node V9()
    {
        // Place and size are fixed, so when one Fox takes over from another only the pose seems to
        // change. Each call makes a new node.
        static Node Fox(Pose does) => Friend("fox", -580, does, 1.15f, Feet);
        // These need names because each goes into its View and again into that page's Instead,
        // which must point at the very same node and not at a lookalike. In dirty, Fox and the
        // germ are one node, so both give way together when clean Fox appears.
        Node dirty = AsOne(Fox(Pose.Shrug), Traveller(-260, -280, 200)), bath = Fox(Pose.Think), pops = Friend("mouse", -580, Pose.Cheer, 1.1f, Feet),
            sneezes = Friend("panda", -560, Pose.Ask, 1.2f, Feet),
            soapy = Friend("rabbit", -580, Pose.Shrug, 1.1f, Feet),
            hungry = Fox(Pose.Beg), runny = Friend("owl", -580, Pose.Think, 1.15f, Feet),
            tickled = Friend("owl", -680, Pose.Think, 1.15f, Feet),
            hat = Friend("bear", -640, Pose.Stand, 1.15f, Feet, wears: "🎩");
        // On each page the answer is also the name of its Spot, so a new spelling has to go into
        // both. A Spot takes its place, its size and the picture to find, then what appears
        // afterwards; a thing that should stay in sight is therefore listed twice, like the
        // tissue. On the "spread" page the twelve germs get their places by arithmetic: i = 3
        // gives x 1590 % 1700 - 850 = 740, y 180, size 190 and a start at .34.
        var quiz = AskOnPages(Place.Sea, "mouse",
            new QuestionPage("It gets smaller every day, but nobody eats it.", "soap", View(Place.Bathroom, Mood.Day, 1.3f, dirty,
                Spot("soap", 130, -130, 520, 500, Pic(Soap, 130, -130, 540), Pic(Soap, 130, -130, 540).Grows(.6f, .1f, 1), new Instead { of = dirty }, Fox(Pose.Cheer), Flees(130, 130)), Other("cheese", "🧀", 740, -220, 360)), "Soap! Goodbye, dear diary!").Or("towel", "tap"),
            new QuestionPage("Turn me off, or the bath will overflow!", "tap", View(Place.Bathroom, Mood.Day, 1.6f, bath,
                Other("lamp", "🔦", 740, -210, 340),
                Spot("tap", 130, -130, 520, 500, Pic(Tap, 130, -130, 540), Pic(Tap, 130, -130, 540).Wobbles(8, .1f),
                    new Instead { of = bath }, Fox(Pose.Clap), Friend("🦆", -230, Pose.Stand, .8f, Feet))), "Squeak! Not one more drop.").Or("📻", "📺"),
            new QuestionPage("One touch, and pop! They're gone.", "bubbles", View(Place.Hills, Mood.Day, 1.3f, pops,
                Other("ball", "⚽", 730, -230, 340),
                Spot("bubbles", 130, 0, 600, 620, Pic(Bubbles, 130, 0, 640), new Instead { of = pops }, Pill("bubble", 130, 60, 560, 560, "#BFE6FFA0"),
                    Friend("mouse", 130, Pose.Cheer, .9f, -190).Floating(), Pic(Germ, 560, 330, 200).Comes(.2f))), "Wheee! I'm in one of them!").Or("soap", "tissue"),
            new QuestionPage("Your nose tickles. What are you going to do?", "sneeze", View(Place.Classroom, Mood.Day, 1.4f, tickled,
                Other("sleep", Deed("panda sleeps"), 730, -220, 400), Spot("sneeze", 130, -220, 400, 400, Pic(Deed("bear sneezes"), 130, -220, 400),
                    new Instead { of = tickled }, Friend("owl", -680, Pose.Shoulders, 1.15f, Feet).Feels(Feeling.Surprised),
                    Friend("bear", 130, Pose.Sneeze, 1.15f, Feet), Pic("🪶", 0, 90, 260).Moves(-700, 400, .1f, .8f).Turns(400, .1f, .8f), Pic(Germ, -60, 60, 200).Moves(-1300, 300, .3f, 1.2f))), "Achoo! Goodbye, feather!").Or(Deed("mouse sings"), Deed("fox eats")),
            new QuestionPage("If you sneeze, what should you use?", "tissue", View(Place.Snow, Mood.Snow, 1.5f, sneezes,
                Other("scarf", "🧣", 740, -190, 380),
                Spot("tissue", 130, -130, 520, 500, Pic(Tissue, 130, -130, 540), Pic(Tissue, 130, -130, 540), new Instead { of = sneezes },
                    Friend("panda", -560, Pose.Hold, 1.2f, Feet, Tissue).Feels(Feeling.Happy), Traveller(120, 60, 210).Comes(.3f))), "A tissue! And the germ stays in it.").Or("soap", "🧤"),
            new QuestionPage("One germ, ten germs, a thousand germs! What do they do?", "spread", View(Place.Party, Mood.Day, 1.2f,
                Spot("spread", 150, -220, 400, 400, Pic(Deed("germs spread"), 150, -220, 400),
                    [Pic(Spread, 150, -60, 620), .. Enumerable.Range(0, 12).Select(i => Pic(Germ, i * 530 % 1700 - 850, 330 - i * 50, 160 + i * 10).Comes(.1f + i * .08f))]),
                Other("sing", Deed("germs sing"), 730, -220, 400)), "They spread! Quick, more soap!").Or(Deed("germs sleep"), Deed("germs bathe")),
            new QuestionPage("There's still soap between your fingers. What should you do?", "rinse", View(Place.Bathroom, Mood.Day, 1.8f, soapy,
                Spot("rinse", 130, 0, 560, 640, Pic(Rinse, 130, 0, 640), new Instead { of = soapy }, Friend("rabbit", 30, Pose.Cheer, 1.45f, Feet),
                    Pic("✨", -290, 230, 230).Comes(.2f), Pic("✨", 360, 260, 190).Comes(.4f)),
                Other("towel", "towel", 740, -210, 370)), "Rinse them! All the bubbles are gone.").Or(Soap, "🪥"),
            new QuestionPage("What did Fox use before he ate? The germ was shocked!", "soap", View(Place.Kitchen, Mood.Evening, 1.4f, hungry,
                Spot("soap", 230, -130, 460, 460, Pic(Soap, 230, -130, 480), Pic(Soap, 230, -130, 480), new Instead { of = hungry },
                    Friend("fox", -580, Pose.Eat, 1.15f, Feet, Spaghetti), Flees(230, 150)),
                Other("comb", "🪮", 760, -220, 350)), "Soap first, then spaghetti!").Or("🪥", "tissue"),
            new QuestionPage("It comes out of a box, and you use it only once.", "tissue", View(Place.Library, Mood.Day, 1.3f, runny,
                Other("book", "📖", 740, -220, 370),
                Spot("tissue", 130, -130, 520, 500, Pic(Tissue, 130, -130, 540), Pic(Tissue, 130, -130, 540), new Instead { of = runny },
                    Friend("owl", -580, Pose.Nose, 1.15f, Feet, Tissue), Pic(String, 130, 200, 800).Comes(.3f))), "One nose, one tissue. Zarir needs forty.").Or("soap", "towel"),
            new QuestionPage("Mine was small, but it blew Bear's hat away.", "sneeze", View(Place.Bus, Mood.Day, 1.4f, hat,
                Spot("sneeze", 130, -220, 400, 400, Pic(Deed("mouse sneezes"), 130, -220, 400), Friend("mouse", 130, Pose.Sneeze, 1.15f, Feet), new Instead { of = hat },
                    Friend("bear", -640, Pose.Head, 1.15f, Feet).Feels(Feeling.Surprised), Pic("🎩", -640, 230, 260).Moves(-800, 430, .2f, .8f).Turns(-300, .2f, .8f)),
                Other("sing", Deed("rabbit sings"), 730, -220, 400)), "Achoo! Sorry, Bear.").Or(Deed("fox eats"), Deed("panda drinks")));
        // The sunglasses come after the germ in the list so that they lie over it, 25 higher than
        // its centre. Duck, germ and glasses share x -60; move one and the others must follow.
        return WithCounter(quiz, View(Place.Beach, Mood.Evening, 1.2f,
                Pic("rubber-duck", -60, -170, 640), Traveller(-60, 190, 430), Pic("🕶️", -60, 215, 260), Friend("mouse", 620, Pose.Wave, 1.05f, Feet), Friend("bear", -640, Pose.Wave, 1.15f, Feet)))
            .Ends("mouse", "Dear diary, I'm on holiday at last. Pop!");
    }
}
