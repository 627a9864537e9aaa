namespace Brakkel.Tests;

interface IServiceA
{
    void Test();
}
