using System.Diagnostics;
using System.Globalization;
using System.Text.Json.Serialization;

namespace Kestova.Model;

/// <summary>Where a child stands: a camp, a lesson (25 is the camp test) and a part.</summary>
public sealed class LearnData : CData
{
    public const int LessonCount = 24, TestLesson = 25;

    /// <summary>Points for a lesson whose quiz is passed for the first time.</summary>
    public const int QuizPoints = 50;

    public int levelType;
    public int level_id;
    public string begin_time = "";
    public string end_time = "";
    public int lesson_id = 1;
    public int part_id;
    public int cur_lesson_id = 1;
    public int cur_part_id = 1;
    public int o_lesson_id;
    public int o_part_id;
    public int o_cur_lesson_id;
    public int o_cur_part_id;
    public int o_learn_id;

    public bool IsTest => cur_lesson_id == TestLesson;

    public static int GetPartCount(int nLevel) => nLevel > 8 ? 9 : 8;

    public LearnData Copy() => (LearnData)MemberwiseClone();

    public void SetLevel(int nLevel) => level_id = nLevel;

    public void SetLesson(int nLesson) => (cur_lesson_id, cur_part_id) = (nLesson, 1);

    public void SetPart(int nPart) => cur_part_id = nPart;

    public void NextLesson()
    {
        if (cur_lesson_id + 1 <= LessonCount) SetLesson(cur_lesson_id + 1);
    }

    /// <summary>The next part, or the next lesson's first; the last part of the last lesson stays.</summary>
    public void NextPart()
    {
        if (cur_part_id < GetPartCount(level_id)) cur_part_id++;
        else NextLesson();
    }
}

/// <summary>How far a camp test has come. Questions count from 1.</summary>
public sealed class TestMetaData : CData
{
    /// <summary>The next new question: those answered so far, and one.</summary>
    public int questionIndex;

    public int error_count;
    public int score_count;
    public int total_question_count = 100;
    public List<int> wrongList = [];

    /// <summary>Each save adds all minutes since the beginning.</summary>
    public int answerTime;

    /// <summary>The minutes of all sittings, without the pauses between them.</summary>
    public int playTime;
}

/// <summary>One attempt at a camp test.</summary>
public sealed class TestData : CData
{
    public int Id;
    public int level_id = 1;
    public string data = "";
    public string begin_time = DateTime.Now.ToString(Wire.TimeFormat, CultureInfo.InvariantCulture);
    public TestMetaData metaData = new();

    // Not by the time of day, which somebody may put right meanwhile.
    long sitting = Stopwatch.GetTimestamp();

    public TestData() { }

    /// <summary>How long the child has worked on it: this sitting and those before.</summary>
    [JsonIgnore]
    public int Minutes => metaData.playTime + (int)Stopwatch.GetElapsedTime(sitting).TotalMinutes;

    public TestData(int nTotal) => metaData.total_question_count = nTotal;

    public TestData SetLevelAndCount(int level, int nCount)
    {
        begin_time = DateTime.Now.ToString(Wire.TimeFormat, CultureInfo.InvariantCulture);
        level_id = level;
        metaData.total_question_count = nCount;
        metaData.questionIndex = 1;
        return this;
    }

    public bool IsFinished() => metaData.total_question_count < metaData.questionIndex;

    /// <summary>Books the answer to a new question, or to one that was wrong before.</summary>
    public TestData UpdateOne(int questionIndex, bool bCorrect)
    {
        var known = metaData.wrongList.Contains(questionIndex);
        if (bCorrect) metaData.score_count++;
        if (bCorrect && known)
        {
            metaData.wrongList.Remove(questionIndex);
            metaData.error_count--;
        }
        else if (!known)
        {
            metaData.questionIndex++;
            if (bCorrect) return this;
            metaData.wrongList.Add(questionIndex);
            metaData.error_count++;
        }
        return this;
    }

    /// <summary>Books a wrong answer to a question that was right before, so that each question counts once, by its last answer.</summary>
    public void TakeBack(int questionIndex)
    {
        metaData.score_count--;
        metaData.error_count++;
        metaData.wrongList.Add(questionIndex);
    }

    public void Serialize()
    {
        if (DateTime.TryParseExact(begin_time, Wire.TimeFormat, CultureInfo.InvariantCulture, DateTimeStyles.None, out var begin))
            metaData.answerTime += (int)(DateTime.Now - begin).TotalMinutes;
        (metaData.playTime, sitting) = (Minutes, Stopwatch.GetTimestamp());
        data = Wire.Write(metaData);
    }

    /// <summary>Reads the progress back; false when the text holds none.</summary>
    public bool DeSerialize()
    {
        if (Wire.TryRead<TestMetaData>(data) is not { } read) return false;
        metaData = read;
        return true;
    }
}

/// <summary>A child's six learning switches, each 1 or 0.</summary>
public sealed class SettingData
{
    public int test_textMode = 1;
    public int test_refreshMode = 1;
    public int learn_textMode = 1;
    public int learn_partMode = 1;
    public int everyday_alarm = 1;
    public int backgroundSound = 1;

    public string Serialize() => Wire.Write(this);

    /// <summary>What the text leaves out, or all of an unreadable one, is on.</summary>
    public static SettingData DeSerialize(string text) => Wire.TryRead<SettingData>(text) ?? new();

    public void SetTestTextMode(bool flag) => test_textMode = flag ? 1 : 0;
    public void SetTestRefreshMode(bool flag) => test_refreshMode = flag ? 1 : 0;
    public void SetLearnTextMode(bool flag) => learn_textMode = flag ? 1 : 0;
    public void SetLearnPartMode(bool flag) => learn_partMode = flag ? 1 : 0;
    public void SetBackgroundSoundMode(bool flag) => backgroundSound = flag ? 1 : 0;

    /// <summary>Tells whether that was a change.</summary>
    public bool SetEverydayAlarm(bool flag)
    {
        if (GetEverydayAlarm() == flag) return false;
        everyday_alarm = flag ? 1 : 0;
        return true;
    }

    public bool GetTestTextMode() => test_textMode != 0;
    public bool GetTestRefreshMode() => test_refreshMode != 0;
    public bool GetLearnTextMode() => learn_textMode != 0;
    public bool GetLearnPartMode() => learn_partMode != 0;
    public bool GetBackgroundSoundMode() => backgroundSound != 0;
    public bool GetEverydayAlarm() => everyday_alarm != 0;
}
